import { type Dialog, useCovering, useDialogFocus, usePlace, useReadable, type ViewElement } from '@component-factory/base';
import { type RefObject, useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

type DialogViewProps = ViewProps & Pick<Dialog, 'isFilledLater'> & { ref?: RefObject<ViewElement | null> };

/** The area of a dialog that is drawn where it stands: it takes the focus, keeps it and gives it back. */
export const DialogView = ({ ref, isFilledLater, style, ...props }: DialogViewProps) => {
  const own = useRef<ViewElement>(null);
  const view = ref ?? own;
  useDialogFocus(view, { isFilledLater });
  useCovering(true, usePlace());
  return <View {...props} ref={view} role="dialog" aria-modal tabIndex={-1} style={[styles.dialog, style]} />;
};

/** What stands beside such a dialog, and is covered by it. */
export const BesideDialog = (props: ViewProps) => {
  const { floor, elevation } = usePlace();
  return <View collapsable={false} {...props} {...useReadable({ floor, elevation: elevation - 1 })} />;
};

const styles = StyleSheet.create({ dialog: { zIndex: 0, outlineStyle: 'solid', outlineWidth: 0 } });
