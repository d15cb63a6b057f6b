import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle } from '#testing/inTheme.tsx';
import { PopupCard, type PopupCardProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const onPress = jest.fn();

const draw = async (props: PopupCardProps = {}) => {
  onPress.mockClear();
  await render(
    <PopupCard anchor={<Text>Period</Text>} {...props}>
      <PopupCard.List>
        <PopupCard.ListItem title="Month" selected onPress={onPress} />
        <PopupCard.ListItem title="Year" disabled onPress={onPress} />
      </PopupCard.List>
    </PopupCard>,
    { wrapper: inAurelle },
  );
  await fireEvent.press(screen.getByText('Period'));
  await pass(1500);
};

test.each<[string, PopupCardProps, boolean]>([
  ['closes the card', {}, false],
  ['leaves it open where a press on it doesn’t close', { popper: { closeOnPopperPress: false } }, true],
])('a choice %s', async (_, props, stays) => {
  await draw(props);
  await fireEvent.press(screen.getByText('Year')); // disabled
  expect(screen.getByRole('button', { name: 'Month' })).toBeSelected();
  expect(onPress).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Month'));
  await pass(1000);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Month') !== null).toBe(stays);
});
