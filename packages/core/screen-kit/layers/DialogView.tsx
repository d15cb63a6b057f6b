import { useDialogFocus, type ViewElement } from '@component-factory/base';
import { useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The area of a dialog that is drawn where it stands: it takes the focus, keeps it and gives it back. */
export const DialogView = ({ style, ...props }: ViewProps) => {
  const view = useRef<ViewElement>(null);
  useDialogFocus(view, {});
  return <View {...props} ref={view} role="dialog" aria-modal accessibilityViewIsModal tabIndex={-1} style={[styles.dialog, style]} />;
};

const styles = StyleSheet.create({ dialog: { zIndex: 0, outlineStyle: 'solid', outlineWidth: 0 } });
