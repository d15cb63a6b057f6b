/*
 * Draws the app and a sheet over it, and turns two progress values from useLayersMotion into their
 * styles. The theme's poses, merged with the caller's, give the end points: 0 is hidden and 1 is
 * visible. The visible prop is passed on as a wish, while the phase decides whether the sheet is
 * mounted, so the sheet outlives a visible that has turned false until it has slid away. The
 * overlay, the cross and the escape gesture also close by a wish, and the owner hears of it
 * through onCloseEnd.
 */
import { createAnimated, LayerContext, Platform, useScreenDimensions } from '@component-factory/base';
import { Overlay } from '@component-factory/components';
import { toMerged } from 'es-toolkit';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogView } from './DialogView.tsx';
import { type LayersPose, useMultilayerModalTheme } from './multiLayerModalTheme.ts';
import { SheetHeader, type SheetHeaderProps } from './SheetHeader.tsx';
import { useLayersMotion } from './useLayersMotion.ts';

/**
 * Partial on both levels, so a caller can name one number of one layer.
 */
type PartialPose = { [L in keyof LayersPose]?: Partial<LayersPose[L]> };

export type MultiLayerModalProps = Partial<SheetHeaderProps> & {
  visible?: boolean;
  /** The sheet's name. */
  label?: string;
  /** The app. */
  children?: ReactNode;
  /** What the sheet over it holds. */
  secondLayer?: ReactNode;
  /**
   * Also spares the sheet the cross that it would otherwise show by itself on iOS.
   */
  closeOnPressOutside?: boolean;
  /**
   * Merged deeply over the theme's poses: with { visible: { secondLayer: { spaceTop: 100 } } } the
   * radius and the duration stay the theme's.
   */
  customAnimationProps?: { visible?: PartialPose; hidden?: PartialPose };
  onShowEnd?: () => void;
  onCloseEnd?: () => void;
};

const AnimatedView = createAnimated(View);

/** What opens from within the sheet lies above it; both lie above the app's own layers. */
export const SHEET = { floor: 1, elevation: 1, origin: { x: 0, y: 0 } };

const durationsOf = ({ firstLayer, secondLayer }: LayersPose) => ({
  firstLayer: firstLayer.duration,
  secondLayer: secondLayer.duration,
});

/** What the sheet shows: while it closes, what it showed before, though that may be gone or replaced already. */
const useSheetContent = (content: ReactNode, isClosing: boolean): ReactNode => {
  const [shown, setShown] = useState(content);
  // Setting state while rendering makes React render again at once with the new content; the
  // comparison with what is shown ends that loop. Empty content is passed over, which is why a
  // sheet whose content was cleared still has something to show.
  if (content && !isClosing && content !== shown) setShown(content);
  return shown;
};

/** Where no back button closes the sheet and nothing in its header does, it shows the cross by itself. */
const needsCloseIcon = ({ headerTitle, closeOnPressOutside }: MultiLayerModalProps) =>
  Platform.is('ios') && !closeOnPressOutside && !headerTitle?.startContent && !headerTitle?.endContent;

/** The app, and a sheet that slides over it while the app steps back. */
export const MultiLayerModal = (props: MultiLayerModalProps) => {
  const {
    visible = false,
    label,
    children,
    secondLayer,
    closeOnPressOutside,
    customAnimationProps: custom = {},
    onShowEnd,
    onCloseEnd,
  } = props;
  // The default for the cross applies to undefined alone, so an explicit false hides it even where
  // needsCloseIcon would ask for it.
  const { variant = 'light', showHeaderIcon = false, showCloseIcon = needsCloseIcon(props), headerTitle, headerSxSpacing } = props;
  const theme = useMultilayerModalTheme();
  const { width, height } = useScreenDimensions();
  const shown: LayersPose = toMerged(theme.visible, custom.visible ?? {});
  const hidden: LayersPose = toMerged(theme.hidden, custom.hidden ?? {});
  const motion = useLayersMotion({ durations: { visible: durationsOf(shown), hidden: durationsOf(hidden) }, onShowEnd, onCloseEnd });
  const { phase, wish } = motion;
  // True from the start of opening to the end of closing, so the app stays hidden from screen
  // readers and deaf to touches during both moves.
  const isPresent = phase !== 'closed';
  // Content that arrives during the way out waits here until the phase turns to open again.
  const content = useSheetContent(secondLayer, phase === 'closing');

  // New content is a wish to see it, also while the sheet is on its way out.
  useEffect(() => wish(visible), [wish, visible, secondLayer]);

  // Maps the app's progress to one number of its pose. With an opacity of 1 hidden and 0.8
  // visible, half way gives 0.9. A spaceHorizontal of 40 on a screen 400 wide ends at a scale of
  // 0.9, which leaves 20 on either side.
  const app = (valueOf: (pose: LayersPose['firstLayer']) => number) =>
    motion.firstLayer.to([0, 1], [valueOf(hidden.firstLayer), valueOf(shown.firstLayer)]);
  const sheet = (from: number, to: number) => motion.secondLayer.to([0, 1], [from, to]);
  const appRadius = app(({ borderRadius }) => borderRadius);
  const sheetRadius = sheet(hidden.secondLayer.borderRadius, shown.secondLayer.borderRadius);
  // The sheet is laid out at its final top and moved by translateY alone. On a screen 800 high
  // with a top of 50 it starts 750 lower, so its upper edge is at 800, just out of sight.
  const sheetTop = shown.secondLayer.spaceTop ?? 0;

  return (
    <View style={[styles.container, isPresent && { backgroundColor: theme[variant].container }]}>
      {isPresent && closeOnPressOutside && <Overlay backgroundColor="transparent" zIndex={1} onPress={() => wish(false)} />}
      <AnimatedView
        aria-hidden={isPresent}
        pointerEvents={isPresent ? 'none' : 'auto'}
        style={{
          ...styles.app,
          opacity: app(({ opacity }) => opacity),
          borderTopLeftRadius: appRadius,
          borderTopRightRadius: appRadius,
          transform: [
            { translateY: app(({ spaceTop }) => spaceTop) },
            { scale: app(({ spaceHorizontal }) => 1 - spaceHorizontal / width) },
          ],
        }}
      >
        {children}
      </AnimatedView>
      {isPresent && (
        <AnimatedView
          style={{
            ...styles.sheet,
            ...theme[variant].secondLayer,
            top: sheetTop,
            borderTopLeftRadius: sheetRadius,
            borderTopRightRadius: sheetRadius,
            transform: [{ translateY: sheet((hidden.secondLayer.spaceTop ?? height) - sheetTop, 0) }],
          }}
        >
          <LayerContext value={SHEET}>
            <DialogView aria-label={label} style={styles.content} onAccessibilityEscape={() => wish(false)}>
              <SheetHeader
                theme={theme}
                variant={variant}
                showHeaderIcon={showHeaderIcon}
                showCloseIcon={showCloseIcon}
                headerTitle={headerTitle}
                headerSxSpacing={headerSxSpacing}
                onClose={() => wish(false)}
              />
              <View style={styles.content}>{content}</View>
            </DialogView>
          </LayerContext>
        </AnimatedView>
      )}
    </View>
  );
};

/**
 * The overlay's zIndex of 1 puts it below the app (3) and the sheet (4). It still gets presses
 * beside the sheet, because the app takes no pointer events while the sheet is present. The app
 * scales from its top edge, so that its spaceTop is the gap really seen.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  app: { flex: 1, overflow: 'hidden', zIndex: 3, transformOrigin: 'top' },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, overflow: 'hidden', zIndex: 4 },
  content: { flex: 1 },
});
