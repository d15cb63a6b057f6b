import { act, fireEvent, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle } from '#testing/inTheme.tsx';
import { AnimatedPortal, type AnimatedPortalProps, BaseModal } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('the content is there before it appears and leaves only when it has faded out', async () => {
  const told: string[] = [];
  const tell = (name: string) => (value?: boolean) => void told.push(value === undefined ? name : `${name} ${value}`);
  const portal = (visible: boolean) => {
    const props: AnimatedPortalProps = {
      visible,
      events: { onStart: tell('start'), onEnd: tell('end') },
      onShow: () => told.push('shown'),
      onHide: () => told.push('hidden'),
      onVisibilityChange: tell('mounted'),
    };
    return (
      <AnimatedPortal {...props}>
        <Text>Layer</Text>
      </AnimatedPortal>
    );
  };
  const { rerender, queryByText } = await render(portal(false), { wrapper: inAurelle });
  expect(queryByText('Layer')).toBeNull();
  await rerender(portal(true));
  await pass(1000);
  expect(told).toEqual(['shown', 'mounted true', 'start false', 'end true']);

  told.length = 0;
  await rerender(portal(false));
  await pass(50);
  expect(queryByText('Layer')).toBeTruthy();
  await rerender(portal(true)); // wanted again on its way out
  await pass(1000);
  expect(queryByText('Layer')).toBeTruthy();
  await rerender(portal(false));
  await pass(1000);
  expect(queryByText('Layer')).toBeNull();
  expect(told).toEqual(['start true', 'start true', 'end true', 'start true', 'end false', 'hidden', 'mounted false']);
});

test('a modal that is closing takes no more presses', async () => {
  const onPress = jest.fn();
  const modal = (visible: boolean) => (
    <BaseModal visible={visible}>
      <Text onPress={onPress}>Delete</Text>
    </BaseModal>
  );
  const { rerender, getByText } = await render(modal(true), { wrapper: inAurelle });
  await fireEvent.press(getByText('Delete'));
  await rerender(modal(false));
  await fireEvent.press(getByText('Delete'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
