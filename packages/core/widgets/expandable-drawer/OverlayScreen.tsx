import { Portal, pressProps, useSafeAreaInsets } from '@component-factory/base';
import { Overlay, useActionLabels, usePressAfterOpening } from '@component-factory/components';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { Header } from '#screen-kit/header/index.ts';
import { DialogView } from '#screen-kit/layers/index.ts';

export type OverlayScreenHandle = { show: () => void; hide: () => void; scrollToTop: () => void };

export type OverlayScreenProps = {
  /** Keeps the content off the top of the phone's screen. */
  safeArea?: boolean;
  /** With it there is a header, whose cross hides the screen. */
  headerTitle?: string;
  /** What a screen reader calls a screen without a header. */
  label?: string;
  /** A press beside the content, or the system's back button. */
  onPressClose?: () => void;
  /** The content leaves nothing beside it. */
  isFilled?: boolean;
  ref?: Ref<OverlayScreenHandle>;
  children?: ReactNode;
};

/** Enough to hide the header below its own. */
const BLUR = 32;

/** Lies over the screen that it stands in and blurs it. Its content begins anew each time that it is shown. */
export const OverlayScreen = ({
  safeArea = false,
  headerTitle,
  label = headerTitle,
  onPressClose,
  isFilled = false,
  ref,
  children,
}: OverlayScreenProps) => {
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);
  const scroller = useRef<ScrollViewInstance>(null);
  useImperativeHandle(
    ref,
    () => ({
      show: () => setIsVisible(true),
      hide: () => setIsVisible(false),
      scrollToTop: () => scroller.current?.scrollTo({ y: 0 }),
    }),
    [],
  );

  const { top } = useSafeAreaInsets();
  const { close } = useActionLabels();
  const pressBeside = usePressAfterOpening(isVisible, onPressClose);
  return (
    <Portal bypass visible={isVisible} onCloseRequest={onPressClose ?? hide}>
      <DialogView aria-label={label} style={StyleSheet.absoluteFill}>
        <Overlay blur blurAmount={BLUR} zIndex={0} />
        <ScrollView
          ref={scroller}
          contentContainerStyle={[styles.content, safeArea && { paddingTop: top }]}
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
        >
          {pressBeside && !isFilled && (
            <Pressable style={StyleSheet.absoluteFill} accessibilityRole="button" accessibilityLabel={close} {...pressProps(pressBeside)} />
          )}
          {headerTitle && <Header isDark noBack headerTitle={headerTitle} onPressClose={hide} />}
          {children}
        </ScrollView>
      </DialogView>
    </Portal>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, overflow: 'hidden' } });
