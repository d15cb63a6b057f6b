import { useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { Platform } from '@component-factory/base/platform';
import { type InputMode, ReactNativeBridgeInputMode } from '@vantor/core/bridges';
import { StandInNavigation } from '@vantor/core/navigation';
import { Drawer, type DrawerHandle, useKeyboardHeight, withMultiApp } from '@vantor/core/screen-kit';
import { BottomSheet, type BottomSheetHandle } from '@vantor/core/widgets';
import { ShadowCard } from '@vantor/core/widgets/shadow-card';
import { clamp, noop } from 'es-toolkit';
import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { HeaderDocuments } from './HeaderDocuments.tsx';

export interface ModalDocumentsHandle {
  open: () => void;
}

interface ModalDocumentsProps {
  /** It has gone. */
  onClose: () => void;
  ref?: Ref<ModalDocumentsHandle>;
  children: ReactNode;
}

/** Until it is known how much the content needs. */
const INITIAL_HEIGHT_DRAWER = 400;
/** Room below the last button, which on a low screen lies behind the keyboard. */
const EMPTY_END = 32;

const setInputMode = (mode: InputMode) => {
  ReactNativeBridgeInputMode.setInputModeAsync(mode).catch(noop); // the keyboard may lie over a field then
};

/** The drawer makes way for the keyboard itself. A layout effect ends before the flow's own effect, which has the last word. */
const useStillPage = () =>
  useLayoutEffect(() => {
    if (!Platform.is('android')) return undefined;
    setInputMode('adjustResize');
    return () => setInputMode('adjustPan');
  }, []);

/** It is as high as its content, and stands above the keyboard with all that matters of it. */
const ModalDocumentsTvq = ({ ref, onClose, children }: ModalDocumentsProps) => {
  const sheet = useRef<BottomSheetHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open() }));
  useStillPage();
  const keyboard = useKeyboardHeight();
  const screen = useScreenDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [content, setContent] = useState(0);
  const raised = content + keyboard;
  const height = keyboard > 0 ? clamp(screen.height - top, raised - EMPTY_END, raised) : Math.max(INITIAL_HEIGHT_DRAWER, content + bottom);
  return (
    <BottomSheet ref={sheet} height={height} onClose={onClose}>
      <View onLayout={({ nativeEvent }) => setContent(nativeEvent.layout.height)}>
        <HeaderDocuments handleCloseModal={noop} />
        <View>
          <ShadowCard radius="xSmall" height={screen.height} style={styles.card} />
          {children}
        </View>
      </View>
    </BottomSheet>
  );
};

const ModalDocumentsQx = ({ ref, onClose, children }: ModalDocumentsProps) => {
  const drawer = useRef<DrawerHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => drawer.current?.show() }));
  useStillPage();
  const navigation = useNestraNavigation();
  const { height } = useScreenDimensions();
  return (
    <Drawer ref={drawer} maxHeight={0.75 * height} onCloseEnd={onClose}>
      <StandInNavigation navigation={navigation}>
        <HeaderDocuments handleCloseModal={() => drawer.current?.hide()} />
        <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
      </StandInNavigation>
    </Drawer>
  );
};

/** The drawer that comes over the terms. */
export const ModalDocuments = withMultiApp({ tvq: ModalDocumentsTvq, qx: ModalDocumentsQx });

// It lies behind the content, which alone gives the sheet its height, and goes on beyond the screen's edge.
const styles = StyleSheet.create({ card: { position: 'absolute', width: '100%' } });
