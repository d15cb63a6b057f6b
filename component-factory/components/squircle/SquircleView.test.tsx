import { render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { SquircleView, type SquircleViewProps } from './index.ts';

const all = (type: string) => screen.container.queryAll((element) => element.type === type);
const GRADIENT = 'linear-gradient(red, blue)';

test.each<[string, Partial<SquircleViewProps>, { paths: number; images: number; stops: boolean }]>([
  ['a colour', { bg: 'color_02.100' }, { paths: 2, images: 0, stops: false }],
  ['a hairline, which leaves no ring', { borderWidth: 0.5 }, { paths: 2, images: 0, stops: false }],
  ['a border of the parameters', { squircleParams: { cornerSmoothing: 1, borderWidth: 2 } }, { paths: 3, images: 0, stops: false }],
  ['a border as wide as the box', { borderWidth: 50 }, { paths: 3, images: 0, stops: false }],
  ['a gradient over a colour', { gradient: GRADIENT, bg: 'color_02.100' }, { paths: 2, images: 0, stops: true }],
  ['a picture over a gradient', { gradient: GRADIENT, imageSource: 'https://bank/card.png' }, { paths: 1, images: 1, stops: true }],
])('%s', async (_, props, { paths, images, stops }) => {
  await render(<SquircleView width={40} height={40} {...props} />, { wrapper });
  expect(all('RNSVGPath')).toHaveLength(paths);
  expect(all('RNSVGImage')).toHaveLength(images);
  expect(all('RNSVGLinearGradient')).toHaveLength(stops ? 1 : 0);
  all('RNSVGPath').forEach((path) => expect(path.props.d).not.toContain('NaN'));
});
