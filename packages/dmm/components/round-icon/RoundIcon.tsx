import type { ColorValue, StyleRecord, SxSize } from '@component-factory/base';
import { RoundIconBase, type RoundIconProps as RoundIconBaseProps } from '@component-factory/components';
import { Question } from '@component-factory/icons/aurelle';
import { pick } from 'es-toolkit';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';
import { useCategoryIcon } from './useCategoryIcon.ts';

type Border = Pick<StyleRecord, 'borderColor' | 'borderWidth'>;

export type RoundIconProps = Omit<RoundIconBaseProps, 'mode' | 'category' | 'customStyles'> &
  Border & {
    /** "category" takes icon and colours from the category. */
    mode?: 'category' | 'custom';
    category?: CategoryDesign;
    /** Over the look of the category. */
    customStyles?: Border & { iconColor?: ColorValue; backgroundColor?: ColorValue; height?: SxSize; width?: SxSize };
  };

const ICON_COLOR = '#505F74';
const CIRCLE_COLOR = '#E9EAF2';

const CategoryIcon = ({ category, iconType = 'outline', customStyles, container, ...props }: Omit<RoundIconProps, 'mode'>) => {
  const { icon } = useCategoryIcon({ category, outline: iconType === 'outline' });
  return (
    <RoundIconBase
      {...props}
      mode="category"
      category={category}
      customStyles={customStyles}
      icon={{ source: icon, svgProps: pick(customStyles ?? {}, ['height', 'width']) }}
      container={{ styles: { ...pick(customStyles ?? {}, ['borderColor', 'borderWidth']), ...container?.styles } }}
    />
  );
};

const CustomIcon = ({
  color = CIRCLE_COLOR,
  icon,
  borderColor,
  borderWidth,
  container,
  modeIcon,
  ...props
}: Omit<RoundIconProps, 'mode'>) => {
  const styles = { ...(borderColor && { borderColor }), ...(borderWidth && { borderWidth }), ...container?.styles };
  return (
    <RoundIconBase
      {...props}
      color={color}
      icon={{
        ...icon,
        source: icon?.source ?? Question.Outline,
        svgProps: { ...icon?.svgProps, fill: icon?.svgProps?.fill ?? ICON_COLOR },
      }}
      container={{ styles }}
      modeIcon={modeIcon ?? (color || styles.borderColor ? 'inner' : 'full')}
    />
  );
};

/** A category, a symbol or a picture in a circle. */
export const RoundIcon = ({ mode = 'custom', ...props }: RoundIconProps) =>
  mode === 'category' ? <CategoryIcon {...props} /> : <CustomIcon {...props} />;
