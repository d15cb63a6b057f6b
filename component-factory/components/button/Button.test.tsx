import { fireEvent, render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle, inSolenne, styleOf } from '#testing/inTheme.tsx';
import { Button, type ButtonProps } from './index.ts';

const draw = async (props: ButtonProps = {}, wrapper = inAurelle) => {
  const view = await render(<Button {...props}>Send</Button>, { wrapper });
  return { ...view, button: view.getByRole('button'), style: styleOf(view.getByRole('button')) };
};

test.each<[string, ButtonProps, typeof inAurelle, object]>([
  ['as wide as its content, up to the brand’s limit', {}, inAurelle, { maxWidth: 300 }],
  ['fixed: as wide as there is room, up to that limit', { fixedWidth: true, fullWidth: true }, inAurelle, { width: '100%', maxWidth: 300 }],
  ['full: without a limit', { fullWidth: true }, inAurelle, { width: '100%', maxWidth: '100%' }],
  ['the nearest size where the brand lacks one', { size: 'xxLarge' }, inSolenne, { height: 56 }],
  [
    'the look for dark surfaces where the brand has none for its own colour',
    { variant: 'brand', appearance: 'outline' },
    inSolenne,
    { borderColor: '#FFFFFF' },
  ],
  [
    'a phone’s own look',
    { native: { appearance: 'outline', variant: 'dark' } },
    inAurelle,
    { borderColor: '#FFFFFF', backgroundColor: 'transparent' },
  ],
])('%s', async (_, props, wrapper, expected) => {
  expect((await draw(props, wrapper)).style).toMatchObject(expected);
});

test.each<[ButtonProps['size'], number]>([
  ['large', 0],
  ['xSmall', 10],
])('a finger finds one of size %s', async (size, slop) => {
  expect((await draw({ size }, inSolenne)).button.props.hitSlop).toBe(slop);
});

test('it changes its colour while it is pressed', async () => {
  const onPress = jest.fn();
  const { button, getByRole } = await draw({ onPress });
  const color = () => styleOf(getByRole('button')).backgroundColor;
  const { 100: usual, 200: pressed } = Aurelle.palette.global.color_02;
  expect(color()).toBe(usual);
  await fireEvent(button, 'pressIn');
  expect(color()).toBe(pressed);
  await fireEvent(button, 'pressOut');
  expect(color()).toBe(usual);
  await fireEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a disabled one can’t be pressed, and says so', async () => {
  const onPress = jest.fn();
  const { button } = await draw({ disabled: true, onPress });
  await fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toBeDisabled();
});

test.each([
  ['none', {}, 0],
  ['one that loops', { animationData: Aurelle.lottieAnimations.button.loading, loop: true }, 1],
])('an animation after the label: %s', async (_, endContentAnimation, count) => {
  const { queryAllByTestId } = await draw({ endContentAnimation });
  expect(queryAllByTestId('lottie').map(({ props }) => props.loop as boolean)).toEqual(Array(count).fill(true));
});
