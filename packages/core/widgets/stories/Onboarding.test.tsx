import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect as mockUseEffect } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { Onboarding, type OnboardingProps } from './index.ts';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => mockIsFocused,
  useFocusEffect: (effect: () => void) => {
    const isFocused = mockIsFocused;
    mockUseEffect(() => (isFocused ? effect() : undefined), [effect, isFocused]);
  },
}));

beforeEach(() => {
  mockIsFocused = true;
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** In steps: a segment begins when the one before it has told its end. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};
const SLIDES = ['One', 'Two', 'Three'].map((text) => ({ component: <Text>{text}</Text>, title: `Title ${text}` }));

const draw = async (props: Partial<OnboardingProps> = {}) => {
  const told: unknown[] = [];
  const stories = () => (
    <Onboarding
      slides={SLIDES}
      screenTime={1000}
      onChange={(index) => told.push(index)}
      onSegmentedProgressFinish={() => told.push('finished')}
      {...props}
    />
  );
  const { rerender } = await render(stories(), { wrapper: inAurelle });
  const focus = async (isFocused: boolean) => {
    mockIsFocused = isFocused;
    await rerender(stories());
  };
  return { told, focus };
};
const tap = (text: string, pageX: number) => fireEvent.press(screen.getByText(text), { nativeEvent: { pageX } });

test('slides follow each other, and the last one stays', async () => {
  const { told } = await draw();
  await pass(4500);
  expect(told).toEqual([0, 1, 2, 'finished']);
  expect(screen.getByText('Three')).toBeTruthy();
});

test('a slide that goes before the finger that holds it stops no other', async () => {
  const { told } = await draw();
  await fireEvent(screen.getByText('One'), 'longPress');
  await tap('One', 700);
  await pass(1200);
  expect(told).toEqual([0, 1, 2]);
});

test('they wait for the customer while a screen reader runs, a finger holds them or another screen is open', async () => {
  const { told, focus } = await draw();
  await fireEvent(screen.getByText('One'), 'longPress');
  await pass(1500);
  expect(told).toEqual([0]);
  await fireEvent(screen.getByText('One'), 'pressOut');
  await pass(1200);
  expect(told).toEqual([0, 1]);
  await focus(false);
  await pass(3000);
  expect(told).toEqual([0, 1]);
  await focus(true);
  expect(told).toEqual([0, 1, 0]);

  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const read = await draw();
  await pass(3000);
  expect(read.told).toEqual([0]);
  for (const actionName of ['decrement', 'increment']) {
    await fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
    await pass(3000);
  }
  expect(read.told).toEqual([0, 1]);
});

test('a tap leads on at the right and back at the left', async () => {
  const onLastSlideRightPress = jest.fn();
  const { told } = await draw({ onLastSlideRightPress });
  await tap('One', 5);
  for (const text of ['One', 'Two', 'Three']) await tap(text, 700);
  await tap('Three', 5);
  expect([told, onLastSlideRightPress.mock.calls.length]).toEqual([[0, 1, 2, 1], 1]);
});
