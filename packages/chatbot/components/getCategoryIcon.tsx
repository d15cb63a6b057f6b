import type { IconForm, PlainColor } from '@component-factory/base';
import { AurelleIconSet as glyphs } from '@component-factory/icons';
import type { ComponentType } from 'react';
import { Circle, G, Svg, type SvgProps } from 'react-native-svg';

/** A glyph on a tinted disc. */
const picture = (Glyph: IconForm, color: PlainColor) =>
  function CategoryPicture(props: SvgProps) {
    return (
      <Svg width={40} height={40} viewBox="0 0 40 40" {...props}>
        <Circle cx={20} cy={20} r={20} fill={color} fillOpacity={0.16} />
        <G x={9} y={9}>
          <Glyph size={22} fill={color} />
        </G>
      </Svg>
    );
  };

/** The service's code of a category is its place in the list. */
const pictures: readonly [ComponentType<SvgProps>, ...ComponentType<SvgProps>[]] = [
  picture(glyphs.Shapes.Fill, '#5B6673'), // anything else
  picture(glyphs.Home.Fill, '#B4552D'),
  picture(glyphs.MobilePhone.Fill, '#3F6FB5'),
  picture(glyphs.Water.Fill, '#1B7FA6'),
  picture(glyphs.Insurance.Fill, '#4A5FA8'),
  picture(glyphs.Transport.Fill, '#7A5BB0'),
  picture(glyphs.Supermarket.Fill, '#3C7F3F'),
  picture(glyphs.Restaurant.Fill, '#B8492F'),
  picture(glyphs.Shopping.Fill, '#A8417F'),
  picture(glyphs.Travel.Fill, '#0F7F86'), // leisure
  picture(glyphs.Heart.Fill, '#B83A4B'),
  picture(glyphs.Education.Fill, '#6A5A2E'),
  picture(glyphs.Euro.Fill, '#2C7D55'), // income
  picture(glyphs.InvestSaving.Fill, '#8A6410'),
  picture(glyphs.Govern.Fill, '#54606E'), // taxes and fees
  picture(glyphs.Money.Fill, '#4F7A28'), // cash
];

/** The picture of a movement's category. */
export const getCategoryIcon = (code?: unknown) => ({ source: (typeof code === 'number' && pictures[code]) || pictures[0] });
