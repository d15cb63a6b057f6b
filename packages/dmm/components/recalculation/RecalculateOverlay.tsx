import { useAnnouncement } from '@component-factory/base';
import { Lottie, Overlay, Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Animations } from '../animations/Animations.ts';
import { isRunning, type RequestStateSideEffects } from './RequestStateSideEffects.ts';

interface RecalculateOverlayProps {
  status: RequestStateSideEffects;
  title?: string;
}

const useLook = createLook({
  tvq: { getAnimation: Animations.getLoadingGrey, titleAppearance: 'body-100-03' },
  qx: { getAnimation: Animations.getLoadingBlue, titleAppearance: 'body-200-01' },
} as const);

/** Covers a page while the server works on its change. What the page lifts above it stays within reach. */
export const RecalculateOverlay = ({ status, title }: RecalculateOverlayProps) => {
  const { getAnimation, titleAppearance } = useLook();
  const { t } = useTranslation();
  const { colorPalette } = useDesignSystemTheme();
  const text = title ?? t('DMM.setupMonthlyCycleModal.recalculateOverlay');
  useAnnouncement(isRunning(status) ? text : undefined);
  if (!isRunning(status)) return null;
  return (
    <View style={styles.layer}>
      <Overlay blur backgroundColor="#ffffff00" opacity={0.98} zIndex={0} />
      <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: colorPalette.color_01[50] }]} />
      <View accessibilityLiveRegion="polite" style={styles.content}>
        <Lottie animationData={getAnimation()} loop width={150} height={150} native={{ resizeMode: 'cover' }} />
        <Typography appearance={titleAppearance} textAlign="center">
          {text}
        </Typography>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
  veil: { opacity: 0.5 },
  content: { alignItems: 'center' },
});
