import { type AnimationSource, Box, type ColorValue, type ElementSizeKey, type ImageSource, useColorToken } from '@component-factory/base';
import { Lottie } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import { Animations } from '../animations/Animations.ts';
import { RoundIcon } from './RoundIcon.tsx';
import { useCategoryPicture } from './useCategoryPicture.ts';

export interface RoundIconWithLoadingProps {
  /** Without it, the icon is that of the category. */
  iconSource?: ImageSource;
  /** One of the bank's or of the customer's own. */
  categoryId?: string;
  outline?: boolean;
  /** The merchant's; shown in place of the icon with `displayBrand`. */
  brandLogo?: ImageSource;
  displayBrand?: boolean;
  defaultIconColor?: ColorValue;
  defaultBackgroundColor?: ColorValue;
  pressedIconColor?: ColorValue;
  pressedBackgroundColor?: ColorValue;
  loadingIconColor?: ColorValue;
  loadingBackgroundColor?: ColorValue;
  isPressed?: boolean;
  isLoading?: boolean;
  /** Of the icon's colour, on white only. */
  showBorder?: boolean;
  /** In points, as are the next two: with its margin, the side of the loader. */
  iconSize?: number;
  loaderMargin?: number;
  /** Without it, the loader is in the middle. */
  loaderLeftSpacing?: number;
  roundIconSize?: ElementSizeKey;
  isColoredLoader?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

type CoreProps = RoundIconWithLoadingProps & { coloredLoaderSource: () => AnimationSource };

const BORDER_WIDTH = 2;

const colorsOf = (props: RoundIconWithLoadingProps) => {
  if (props.isLoading) return [props.loadingIconColor, props.loadingBackgroundColor];
  if (props.isPressed) return [props.pressedIconColor, props.pressedBackgroundColor];
  return [props.defaultIconColor, props.defaultBackgroundColor];
};

const Loader = ({ side, left, source }: { side: number; left?: number; source: AnimationSource }) => (
  <Box pointerEvents="none" styles={{ position: 'absolute', left, zIndex: 1 }}>
    <Lottie animationData={source} width={side} height={side} native={{ resizeMode: 'cover' }} />
  </Box>
);

const RoundIconWithLoadingCore = (props: CoreProps) => {
  const { categoryId = '', outline, iconSource, brandLogo, isLoading = false, isPressed = false, showBorder = false } = props;
  const { iconSize = 0, loaderMargin = 12, loaderLeftSpacing, roundIconSize, onPress, onLongPress } = props;
  const picture = useCategoryPicture(categoryId, outline);
  const accessibilityLabel = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const toColor = useColorToken();
  const logo = props.displayBrand && !isLoading ? brandLogo : undefined;
  const [iconColor, circleColor] = colorsOf(props);
  const hasBorder = showBorder && !isLoading && toColor(circleColor) === toColor('color_01.50');
  return (
    <Box
      onPress={onPress}
      onLongPress={onLongPress}
      accessibility={
        onPress && { accessibilityRole: 'button', accessibilityLabel, accessibilityState: { selected: isPressed, busy: isLoading } }
      }
      styles={{ flexGrow: 1, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' }}
    >
      <RoundIcon
        size={roundIconSize}
        color={logo && !isPressed ? '' : circleColor}
        icon={{ source: logo || iconSource || picture, svgProps: { fill: iconColor } }}
        container={{ styles: hasBorder ? { borderWidth: BORDER_WIDTH, borderColor: toColor(iconColor) } : {} }}
      />
      {isLoading && (
        <Loader
          side={iconSize + loaderMargin}
          left={loaderLeftSpacing}
          source={props.isColoredLoader ? props.coloredLoaderSource() : Animations.getLoading()}
        />
      )}
    </Box>
  );
};

const RoundIconWithLoadingTvq = (props: RoundIconWithLoadingProps) => (
  <RoundIconWithLoadingCore {...props} coloredLoaderSource={Animations.getLoadingCircularCerise} />
);
const RoundIconWithLoadingQx = (props: RoundIconWithLoadingProps) => (
  <RoundIconWithLoadingCore {...props} coloredLoaderSource={Animations.getLoadingCircularBlue} />
);

/** The icon of a category, a merchant or a feature, which can be pressed and shows what is being changed. */
export const RoundIconWithLoading = withMultiApp({ tvq: RoundIconWithLoadingTvq, qx: RoundIconWithLoadingQx });
