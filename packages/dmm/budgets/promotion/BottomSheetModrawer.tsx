import { absoluteFillStyle, Box } from '@component-factory/base';
import {
  AnimatedPortal,
  Button,
  ComposedElement,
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
import { ConvertPxToNumber, createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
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

const ELEVATION = 999;
const BOTTOM_INSET = 80;
const VEIL: LinearGradientProps = {
  colors: [{ value: 'rgba(46, 54, 65, 0)' }, { value: 'rgba(0, 0, 0, 0.4)' }, { value: 'rgba(0, 0, 0, 1)' }],
  locations: [0, 0.35, 1],
};

const useLook = createLook({
  tvq: {
    titleAppearance: 'body-200-04',
    textAppearance: 'body-75-02',
    closeButton: { size: 'xxxSmall', icon: { source: NavClose.Outline } },
  },
  qx: {
    titleAppearance: 'subtitle-200-01',
    textAppearance: 'microcopy-100-01',
    closeButton: { size: 'xxSmall', icon: { source: Close.Outline }, containerShape: 'round', sx: { bg: 'color_01.70' } },
  },
} as const);

type ContentProps = Omit<BottomSheetModrawerProps, 'isVisible' | 'onSwipeToDismiss'>;

const Content = ({ title, subtitle, primaryButtonLabel, lottie, onPressClose, onPressPrimaryButton }: ContentProps) => {
  const { titleAppearance, textAppearance, closeButton } = useLook();
  const { close } = useActionLabels();
  return (
    <Box styles={{ flexDirection: 'column', gap: 16, padding: 24 }}>
      <Box styles={{ justifyContent: 'center' }}>
        <Lottie {...lottie} />
      </Box>
      <Typography appearance={titleAppearance} colorToken="primary-light" textAlign="center">
        {title}
      </Typography>
      <Typography appearance={textAppearance} colorToken="secondary-light" textAlign="center">
        {subtitle}
      </Typography>
      <Button appearance="primary" size="medium" fullWidth onPress={onPressPrimaryButton}>
        {primaryButtonLabel}
      </Button>
      <Box styles={{ position: 'absolute', top: 16, right: 16 }}>
        <ComposedElement {...closeButton} accessibility={{ accessibilityLabel: close }} onPress={onPressClose} />
      </Box>
    </Box>
  );
};

/** The library's own presents itself as a slider. */
const Background = ({ style }: BottomSheetBackgroundProps) => <View style={style} />;

/** Presents something new on a sheet that floats above the page. */
export const BottomSheetModrawer = ({ isVisible, onSwipeToDismiss, ...content }: BottomSheetModrawerProps) => {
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
        style={{ marginHorizontal: ConvertPxToNumber(spacing.s7) }}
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
