import { absoluteFillStyle, type ColorValue, Portal, type SpringValue, type StyleRecord, View } from '@component-factory/base';
import { SILENT, usePressAfterOpening } from '#overlay/index.ts';

export type PopperBackdropProps = {
  isVisible: boolean;
  animationValue: SpringValue;
  backgroundColor?: ColorValue;
  /** Its z-order among all layers is `zIndex`. */
  styles?: StyleRecord;
  /** Called when a press begins, not when it ends. */
  onPress?: () => void;
};

/** Covers the screen behind a popup. */
export const PopperBackdrop = ({ isVisible, animationValue, backgroundColor, styles, onPress }: PopperBackdropProps) => {
  const press = usePressAfterOpening(isVisible, onPress);
  return (
    <Portal visible={isVisible} elevation={styles?.zIndex}>
      <View.Animated
        {...SILENT}
        styles={{ ...absoluteFillStyle, ...styles }}
        sx={{ bg: backgroundColor }}
        style={{ opacity: animationValue }}
        onPressStart={press && (() => press())}
      />
    </Portal>
  );
};
