import { Box, type ElementSizeKey, type IconForm } from '@component-factory/base';
import { ComposedElement, Typography, type TypographyProps } from '@component-factory/components';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { ChevronDown, ChevronUp } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';

interface CollapseButtonProps {
  isCollapsed: boolean;
  collapsedText: string;
  expandedText: string;
  onPress: () => void;
}

interface BrandProps {
  collapsedIcon: IconForm;
  expandedIcon: IconForm;
  iconSize: ElementSizeKey;
  textFontWeight?: TypographyProps['fontWeight'];
}

const CollapseButtonCore = ({ isCollapsed, onPress, iconSize, textFontWeight, ...props }: CollapseButtonProps & BrandProps) => (
  <Box styles={{ width: '100%', justifyContent: 'center' }}>
    <Box
      onPress={onPress}
      accessibility={{ accessibilityRole: 'button', accessibilityState: { expanded: !isCollapsed } }}
      styles={{ minHeight: 44, alignItems: 'center', gap: 4 }}
    >
      <Typography appearance="microcopy-100-02" fontWeight={textFontWeight} colorToken="link-default-light">
        {isCollapsed ? props.collapsedText : props.expandedText}
      </Typography>
      <ComposedElement mode="full" size={iconSize} icon={{ source: isCollapsed ? props.collapsedIcon : props.expandedIcon }} />
    </Box>
  </Box>
);

const CollapseButtonTvq = (props: CollapseButtonProps) => (
  <CollapseButtonCore
    {...props}
    collapsedIcon={NavDown.Outline}
    expandedIcon={NavUp.Outline}
    iconSize="xSmall"
    textFontWeight="semiStrong"
  />
);
const CollapseButtonQx = (props: CollapseButtonProps) => (
  <CollapseButtonCore {...props} collapsedIcon={ChevronDown.Outline} expandedIcon={ChevronUp.Outline} iconSize="xxSmall" />
);

/** Shows the whole of a list, or its beginning again. */
export const CollapseButton = withMultiApp({ tvq: CollapseButtonTvq, qx: CollapseButtonQx });
