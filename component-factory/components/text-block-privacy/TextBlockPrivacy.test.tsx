/*
 * Checks with fake timers when the value can be read by its accessibility label and what the
 * change callback is told, both through a whole preview and when privacy is turned off during one.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { TextBlockPrivacy } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between timers, and act applies the state updates that
 * follow.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const draw = async () => {
  const onPrivacyChange = jest.fn();
  const block = (privacyOn: boolean) => (
    <TextBlockPrivacy
      content={{ type: 'values', size: 'large', floatValue: 5 }}
      label="Show"
      privacyOn={privacyOn}
      onPrivacyChange={onPrivacyChange}
    />
  );
  const view = await render(block(true), { wrapper });
  return { ...view, onPrivacyChange, setPrivacy: (on: boolean) => view.rerender(block(on)) };
};

test('a press shows the value for a while; masked, it can’t be read', async () => {
  const { getByRole, queryByLabelText, onPrivacyChange } = await draw();
  expect(queryByLabelText(/5,00/)).toBeNull();
  await fireEvent.press(getByRole('button', { name: 'Show' }));
  expect(queryByLabelText(/5,00/)).toBeOnTheScreen();
  await wait(4900);
  // True comes from the mount and false from the press. After 4900 ms the preview still runs, and
  // 200 ms later it is over, so the default duration must end between 4.9 and 5.1 seconds.
  expect(onPrivacyChange.mock.calls).toEqual([[true], [false]]);
  await wait(200);
  expect(onPrivacyChange).toHaveBeenLastCalledWith(true);
  expect(queryByLabelText(/5,00/)).toBeNull();
});

test('once privacy is off, the end of a preview masks nothing', async () => {
  const { getByRole, setPrivacy, onPrivacyChange } = await draw();
  await fireEvent.press(getByRole('button', { name: 'Show' }));
  // Leaves no preview to end, so the wait past its usual end must bring no further call with true.
  await setPrivacy(false);
  await wait(6000);
  expect(onPrivacyChange).toHaveBeenLastCalledWith(false);
});
