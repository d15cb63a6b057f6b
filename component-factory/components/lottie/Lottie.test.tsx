import { Aurelle } from '@component-factory/theme-aurelle';
import { act, render } from '@testing-library/react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import type LottieView from 'lottie-react-native';
import { createRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { Lottie, type LottieProps } from './index.ts';

jest.mock('react-native-reanimated', () => ({ ...jest.requireActual('react-native-reanimated'), useReducedMotion: jest.fn() }));

const animationData = Aurelle.lottieAnimations.emptyState;

test.each<[string, LottieProps, object]>([
  ['a size of its own', { width: 150, height: '50px', styles: { width: 1, top: 2 } }, { width: 150, height: 50, top: 2 }],
  ['an element’s size', { width: 150, size: 'large' }, { width: 48, height: 48 }],
])('%s', async (_, props, style) => {
  const { getByTestId } = await render(<Lottie animationData={animationData} {...props} />, { wrapper });
  expect(styleOf(getByTestId('lottie'))).toMatchObject(style);
});

test('without an animation it draws nothing and says why', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { toJSON } = await render(<Lottie />, { wrapper });
  expect(toJSON()).toBeNull();
  expect(error).toHaveBeenCalledWith('Property: `animationData` missing in the Lottie component');
});

test('with reduced motion it shows where playing leads, and tells that it is there', async () => {
  jest.mocked(useReducedMotion).mockReturnValue(true);
  const player = createRef<LottieView>();
  const onAnimationComplete = jest.fn();
  const draw = (props?: LottieProps) => <Lottie ref={player} loop={false} {...{ animationData, onAnimationComplete, ...props }} />;
  const { getByTestId, rerender } = await render(draw(), { wrapper });
  expect(getByTestId('lottie').props).toMatchObject({ autoPlay: false, progress: 1 });
  expect(onAnimationComplete).toHaveBeenCalledTimes(1);
  for (const [frame, progress] of [
    [animationData.op / 2, 0.5],
    [0, 0],
  ] as const) {
    await act(async () => player.current?.play(5, frame));
    expect(getByTestId('lottie').props.progress).toBe(progress);
  }
  expect(onAnimationComplete).toHaveBeenCalledTimes(3);
  await rerender(draw({ animationData: Aurelle.lottieAnimations.button.check }));
  expect(getByTestId('lottie').props.progress).toBe(1);
});
