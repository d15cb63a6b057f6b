import { render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { CircleGraph, type CircleGraphProps } from './index.ts';

const circles = () => screen.container.queryAll(({ type }) => type === 'RNSVGCircle');
const RING = { size: 100, strokeWidth: 10, segmentGap: 4, background: 'color_01.80', animated: false } as const;

test.each<[string, Partial<CircleGraphProps>, number]>([
  ['an arc for each weight over the track', { data: [1, 1, 2] }, 4],
  ['no track without its colour', { data: [1, 1, 2], background: undefined }, 3],
  ['the track alone without weights', { data: [] }, 1],
  ['the track alone for weights that add up to nothing', { data: [0, 0] }, 1],
  ['an empty place', { data: [1, 1, 2], onSegment: (index) => ({ render: index < 2 }) }, 3],
])('%s', async (_, props, count) => {
  await render(<CircleGraph {...RING} data={[]} {...props} />, { wrapper });
  expect(circles()).toHaveLength(count);
});

test('arcs stand half a gap within their places', async () => {
  await render(<CircleGraph {...RING} data={[1, 1, 2]} background={undefined} />, { wrapper });
  const dashes = circles().map(({ props }) => [props.r, props.strokeDasharray, props.strokeDashoffset]);
  expect(dashes).toEqual([
    [45, ['56.75', '283'], -7],
    [45, ['56.75', '283'], -77.75],
    [45, ['127.5', '283'], -148.5],
  ]);
});
