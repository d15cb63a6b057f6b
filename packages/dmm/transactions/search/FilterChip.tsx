import type { ColorValue, ImageSource, TypographyAppearance } from '@component-factory/base';
import { Tag, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';

interface FilterChipProps {
  title: string;
  onPress: () => void;
}

interface BrandProps {
  backgroundColor: ColorValue;
  appearance: TypographyAppearance;
  color: ColorValue;
  closeIcon: ImageSource;
  closeIconFill: ColorValue;
}

const FilterChipCore = ({ title, onPress, backgroundColor, closeIcon, closeIconFill, ...label }: FilterChipProps & BrandProps) => (
  <Tag
    size="xSmall"
    backgroundColor={backgroundColor}
    accessibility={{ accessibilityLabel: `${useActionLabels().clear}: ${title}` }}
    onPress={onPress}
  >
    <Tag.Label {...label}>{title}</Tag.Label>
    <Tag.EndIcon icon={{ source: closeIcon }} fill={closeIconFill} />
  </Tag>
);

const FilterChipTvq = (props: FilterChipProps) => (
  <FilterChipCore
    {...props}
    backgroundColor="color_01.80"
    appearance="microcopy-75-03"
    color="color_01.400"
    closeIcon={NavClose.Outline}
    closeIconFill="color_01.400"
  />
);
const FilterChipQx = (props: FilterChipProps) => (
  <FilterChipCore
    {...props}
    backgroundColor="color_01.70"
    appearance="microcopy-75-06"
    color="color_01.500"
    closeIcon={Close.Outline}
    closeIconFill="color_01.100"
  />
);

/** A filter in force. A press removes it. */
export const FilterChip = withMultiApp({ tvq: FilterChipTvq, qx: FilterChipQx });
