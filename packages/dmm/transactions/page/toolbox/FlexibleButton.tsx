import { Box, type IconForm, type SxColor, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { NavDown, NavUp } from '@component-factory/icons/aurelle';
import { ChevronDown, ChevronUp } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface FlexibleButtonProps {
  expanded: boolean;
  onPress: () => void;
}

interface BrandProps {
  labelAppearance: TypographyAppearance;
  /** While there is more to see, and while all is shown. */
  icons: readonly [more: IconForm, less: IconForm];
  /** In points. */
  size: readonly [width: number, height: number];
  backgroundColor: SxColor;
}

const FlexibleButtonCore = ({ expanded, onPress, labelAppearance, icons, size, backgroundColor }: FlexibleButtonProps & BrandProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ width: '25%', justifyContent: 'center' }}>
      <Box
        onPress={onPress}
        accessibility={{ accessibilityRole: 'button', accessibilityState: { expanded } }}
        sx={{ bg: backgroundColor, br: 'nano' }}
        styles={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'center', minWidth: size[0], minHeight: size[1] }}
      >
        <ComposedElement size="small" icon={{ source: icons[expanded ? 1 : 0] }} fill="color_01.50" />
        <Typography appearance={labelAppearance} colorToken="primary-dark" textAlign="center">
          {t(`DMM.multipleSelection.${expanded ? 'less' : 'more'}`)}
        </Typography>
      </Box>
    </Box>
  );
};

const FlexibleButtonTvq = (props: FlexibleButtonProps) => (
  <FlexibleButtonCore
    {...props}
    labelAppearance="microcopy-100-03"
    icons={[NavUp.Outline, NavDown.Outline]}
    size={[65, 70]}
    backgroundColor="color_01.400"
  />
);
const FlexibleButtonQx = (props: FlexibleButtonProps) => (
  <FlexibleButtonCore
    {...props}
    labelAppearance="microcopy-100-01"
    icons={[ChevronUp.Outline, ChevronDown.Outline]}
    size={[70, 68]}
    backgroundColor="#2D446C"
  />
);

/** Shows the actions that don't fit, or hides them. */
export const FlexibleButton = withMultiApp({ tvq: FlexibleButtonTvq, qx: FlexibleButtonQx });
