import { parseColor } from '../blocks/colors.ts';

const toLinear = (channel: number) => {
  const c = channel / 255;
  return c <= 0.04045 ? c / 12.92 : ((c + 0.055) / 1.055) ** 2.4;
};

type Channels = NonNullable<ReturnType<typeof parseColor>>;
const luminance = ({ r, g, b }: Channels) => 0.2126 * toLinear(r) + 0.7152 * toLinear(g) + 0.0722 * toLinear(b);
const mix = (front: Channels, back: Channels): Channels => {
  const blend = (key: 'r' | 'g' | 'b') => front[key] * front.a + back[key] * (1 - front.a);
  return { r: blend('r'), g: blend('g'), b: blend('b'), a: 1 };
};
const WHITE = { r: 255, g: 255, b: 255, a: 1 };

/** The WCAG 2 ratio of two colours, 1 to 21; a translucent one is seen over what lies behind it. Nothing for a text that is no colour. */
export const contrastRatio = (foreground: string, background: string): number | undefined => {
  const front = parseColor(foreground);
  const back = parseColor(background);
  if (!front || !back) return undefined;
  const surface = mix(back, WHITE);
  const lights = [luminance(mix(front, surface)), luminance(surface)];
  return (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05);
};
