import { Aurelle } from '@component-factory/theme-aurelle';
import { render } from '@testing-library/react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { Lottie, type LottieProps } from './index.ts';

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
