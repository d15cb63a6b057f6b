import { Text, View } from '@component-factory/base';
import { SquircleView, type SquircleViewProps } from '@component-factory/components';
import { picture } from '../../picture.ts';

const GRADIENT = 'linear-gradient(135deg, #F9D423, #E14FAD 50%, #5B2EE5)';
const SIDE = { width: 96, height: 96 };
const EXAMPLES: readonly (SquircleViewProps & { name: string })[] = [
  { name: 'Colour', ...SIDE, bg: 'color_02.100' },
  { name: 'Border', ...SIDE, bg: 'color_01.50', borderWidth: 4, borderColor: '#5B2EE5' },
  { name: 'Gradient', ...SIDE, gradient: GRADIENT },
  { name: 'Picture', ...SIDE, imageSource: picture, borderWidth: 3 },
  { name: 'Wide', width: 200, height: 64, gradient: GRADIENT, borderWidth: 2 },
  {
    name: 'Two corners',
    ...SIDE,
    bg: 'color_02.100',
    squircleParams: { topLeftCornerRadius: 40, bottomRightCornerRadius: 40, cornerSmoothing: 0.6 },
  },
  { name: 'Only border', ...SIDE, borderWidth: 48, borderColor: '#E14FAD' },
  { name: 'Small', width: 32, height: 32, bg: 'color_02.100' },
];

export const Page = () => (
  <View sx={{ bg: 'color_01.60', radius: 'xxxSmall', w: '100%', maxWidth: 400 }} styles={{ gap: 20, padding: 20, flexWrap: 'wrap' }}>
    {EXAMPLES.map(({ name, ...props }) => (
      <SquircleView key={name} {...props}>
        <Text appearance="microcopy-75-02" color={props.bg === 'color_01.50' ? 'color_01.400' : 'color_01.50'}>
          {name}
        </Text>
      </SquircleView>
    ))}
  </View>
);
