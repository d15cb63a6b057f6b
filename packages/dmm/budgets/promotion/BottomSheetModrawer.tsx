import { absoluteFillStyle, Box, type TypographyAppearance } from '@component-factory/base';
import {
  AnimatedPortal,
  Button,
  ComposedElement,
  type ComposedElementProps,
  LinearGradient,
  type LinearGradientProps,
  Lottie,
  type LottieProps,
  Typography,
  useActionLabels,
} from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import BottomSheet, { type BottomSheetBackgroundProps, BottomSheetView } from '@gorhom/bottom-sheet';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { View } from 'react-native';

interface BottomSheetModrawerProps {
  title: string;
  subtitle: string;
  primaryButtonLabel: string;
  lottie: Pick<LottieProps, 'animationData' | 'width' | 'height'>;
  isVisible: boolean;
  onPressClose: () => void;
  onPressPrimaryButton: () => void;
  /** Sent away in any other way. */
  onSwipeToDismiss: () => void;
}

interface BrandProps {
  titleAppearance: TypographyAppearance;
  textAppearance: TypographyAppearance;
  closeButton: ComposedElementProps;
}

const ELEVATION = 999;
const BOTTOM_INSET = 80;
const VEIL: LinearGradientProps = {
  colors: [{ value: 'rgba(46, 54, 65, 0)' }, { value: 'rgba(0, 0, 0, 0.4)' }, { value: 'rgba(0, 0, 0, 1)' }],
  locations: [0, 0.35, 1],
};

type ContentProps = Omit<BottomSheetModrawerProps, 'isVisible' | 'onSwipeToDismiss'> & BrandProps;

const Content = ({ title, subtitle, primaryButtonLabel, lottie, closeButton, ...props }: ContentProps) => {
  const { close } = useActionLabels();
  return (
    <Box styles={{ flexDirection: 'column', gap: 16, padding: 24 }}>
      <Box styles={{ justifyContent: 'center' }}>
        <Lottie {...lottie} />
      </Box>
      <Typography appearance={props.titleAppearance} colorToken="primary-light" textAlign="center">
        {title}
      </Typography>
      <Typography appearance={props.textAppearance} colorToken="secondary-light" textAlign="center">
        {subtitle}
      </Typography>
      <Button appearance="primary" size="medium" fullWidth onPress={props.onPressPrimaryButton}>
        {primaryButtonLabel}
      </Button>
      <Box styles={{ position: 'absolute', top: 16, right: 16 }}>
        <ComposedElement {...closeButton} accessibility={{ accessibilityLabel: close }} onPress={props.onPressClose} />
      </Box>
    </Box>
  );
};

/** The library's own presents itself as a slider. */
const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

const BottomSheetModrawerCore = ({ isVisible, onSwipeToDismiss, ...content }: BottomSheetModrawerProps & BrandProps) => {
  const { spacing, borderRadius, colorPalette } = useDesignSystemTheme();
  return (
    <AnimatedPortal
      visible={isVisible}
      styles={absoluteFillStyle}
      portalProps={{ elevation: ELEVATION, dialog: { label: content.title }, onCloseRequest: onSwipeToDismiss }}
    >
      <Box styles={absoluteFillStyle}>
        <LinearGradient {...VEIL} />
      </Box>
      <BottomSheet
        detached
        bottomInset={BOTTOM_INSET}
        enablePanDownToClose
        handleComponent={null}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        backgroundComponent={Background}
        style={{ marginHorizontal: spacing.s7 }}
        backgroundStyle={{ backgroundColor: colorPalette.color_01[50], borderRadius: borderRadius.small }}
        onClose={onSwipeToDismiss}
      >
        <BottomSheetView>
          <Content {...content} />
        </BottomSheetView>
      </BottomSheet>
    </AnimatedPortal>
  );
};

const BottomSheetModrawerTvq = (props: BottomSheetModrawerProps) => (
  <BottomSheetModrawerCore
    {...props}
    titleAppearance="body-200-04"
    textAppearance="body-75-02"
    closeButton={{ size: 'xxxSmall', icon: { source: NavClose.Outline } }}
  />
);
const BottomSheetModrawerQx = (props: BottomSheetModrawerProps) => (
  <BottomSheetModrawerCore
    {...props}
    titleAppearance="subtitle-200-01"
    textAppearance="microcopy-100-01"
    closeButton={{
      size: 'xxSmall',
      icon: { source: Close.Outline },
      containerShape: 'round',
      sx: { bg: 'color_01.70' },
    }}
  />
);

/** Presents something new on a sheet that floats above the page. */
export const BottomSheetModrawer = withMultiApp({ tvq: BottomSheetModrawerTvq, qx: BottomSheetModrawerQx });
