import type { ColorValue, RoundIconRecord } from '@component-factory/base';
import type { RoundIconProps } from './types.ts';

type RoundIconLook = {
  icon: NonNullable<RoundIconProps['icon']>;
  background: ColorValue;
  halo: ColorValue;
  ring: { color: ColorValue; backgroundColor: ColorValue };
};

const categoryLook = ({ categories }: RoundIconRecord, props: RoundIconProps): RoundIconLook | undefined => {
  const { category = '', iconType = 'outline', reverseColors = false, customStyles, icon } = props;
  const look = categories[category];
  if (!look) return undefined;
  const [glyph, circle] = reverseColors ? [look.backgroundColor, look.color] : [look.color, look.backgroundColor];
  const fill = customStyles?.iconColor ?? glyph;
  return {
    icon: { ...icon, source: icon?.source ?? look.icon[iconType], svgProps: { ...icon?.svgProps, fill } },
    background: customStyles?.backgroundColor ?? circle,
    halo: fill,
    ring: { color: look.circularProgressColor, backgroundColor: look.circularProgressBackgroundColor },
  };
};

/** The icon and colours of a round icon; none for a category that the theme lacks. */
export const roundIconLook = (record: RoundIconRecord, props: RoundIconProps): RoundIconLook | undefined => {
  if (props.mode === 'category') return categoryLook(record, props);
  const { default: usual } = record;
  return {
    icon: { ...props.icon, source: props.icon?.source ?? usual.icon, svgProps: { fill: usual.iconColor, ...props.icon?.svgProps } },
    background: props.color ?? usual.color,
    halo: usual.backgroundColor,
    ring: { color: usual.circularProgressColor, backgroundColor: usual.circularProgressBackgroundColor },
  };
};
