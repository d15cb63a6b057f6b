/*
 * Keeps the sheet's content and props in state and offers operations on them through context.
 * Content that is set makes the modal visible by default; clearing it starts the way out, during
 * which the modal goes on showing the old content. A close that begins in the modal itself, as by
 * its cross, comes back through onCloseEnd, and the content is cleared only then.
 */
import { Platform, useCloseRequest } from '@component-factory/base';
import { createContext, type ReactNode, type SetStateAction, useContext, useMemo, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { MultiLayerModal, type MultiLayerModalProps, SHEET } from './MultiLayerModal.tsx';

type MultiLayerModalContext = {
  /** Opens a sheet over the app; one that is open already shows the new content. */
  openSecondLayer: (content: ReactNode, props?: MultiLayerModalProps) => void;
  /** For the sheet's own content, which knows its header. */
  setMultiLayerModalProps: (props: SetStateAction<MultiLayerModalProps | undefined>) => void;
  closeSecondLayer: () => void;
};

const Context = createContext<MultiLayerModalContext | undefined>(undefined);

const HEADER_HEIGHT = 40;
const keyboardProps = Platform.is('ios') ? ({ behavior: 'padding', keyboardVerticalOffset: HEADER_HEIGHT } as const) : {};

const Sheet = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>
    <KeyboardAvoidingView {...keyboardProps} style={styles.sheet}>
      {children}
    </KeyboardAvoidingView>
  </SafeAreaProvider>
);

/** Puts the app on the first layer, for sheets to open over it. */
export const MultiLayerModalContextProvider = ({ children }: { children?: ReactNode }) => {
  const [content, setContent] = useState<ReactNode>();
  const [props, setMultiLayerModalProps] = useState<MultiLayerModalProps>();

  // Built once, so components that use the operations are not drawn again when the content or the
  // props change.
  const operations = useMemo<MultiLayerModalContext>(
    () => ({
      openSecondLayer: (next, nextProps) => {
        setContent(next);
        // Replaces the props as a whole: opening without any drops the header of the sheet before.
        setMultiLayerModalProps(nextProps);
      },
      setMultiLayerModalProps,
      // Leaves the props alone, so the header keeps its look while the sheet slides away.
      closeSecondLayer: () => setContent(undefined),
    }),
    [],
  );
  const { closeSecondLayer } = operations;

  useCloseRequest({ ...SHEET, isOpen: Boolean(content), onCloseRequest: closeSecondLayer });

  // The element must stay the same while the content does. A new one on every render would count
  // as new content in the modal, and a mere change of props could call back a sheet that is
  // closing.
  const sheet = useMemo(() => content && <Sheet>{content}</Sheet>, [content]);
  // Given to the modal after the spread props, so a caller's own onCloseEnd runs from here and
  // does not displace the clearing.
  const onCloseEnd = () => {
    setContent((latest) => (latest === content ? undefined : latest)); // another may have been opened just now
    props?.onCloseEnd?.();
  };
  return (
    <Context value={operations}>
      <MultiLayerModal visible={Boolean(content)} secondLayer={sheet} {...props} onCloseEnd={onCloseEnd}>
        {children}
      </MultiLayerModal>
    </Context>
  );
};

export const useMultiLayerModalContext = (): MultiLayerModalContext => {
  const operations = useContext(Context);
  if (!operations) throw new Error('useMultiLayerModalContext must be used within a MultiLayerModalContextProvider');
  return operations;
};

const styles = StyleSheet.create({ sheet: { flex: 1 } });
