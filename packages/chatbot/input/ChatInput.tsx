import {
  Box,
  moveFocus,
  pxToNumber,
  type StyleRecord,
  useSafeAreaInsets,
  useValueChangeReaction,
  type ViewElement,
} from '@component-factory/base';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { ChatAltInput } from '#panel/ChatAltInput.tsx';
import { selectAltMessage, selectHasConversation, selectHaveChipsGone } from '#state/selectors.ts';
import { TransfersProvider } from '#transfers/TransfersProvider.tsx';
import { ChatTextInput } from './ChatTextInput.tsx';
import { ChatVoiceInput } from './ChatVoiceInput.tsx';
import { useInputContext } from './useInputContext.ts';
import { useListening } from './useListening.ts';
import { useSendText } from './useSendText.ts';

const useBackground = createLook({ tvq: {}, qx: { bg: 'color_01.60' } } as const);
const AREA: StyleRecord = { flexDirection: 'column', flexShrink: 1, width: '100%', maxHeight: 384 };
/** Its lists shrink to the room that the keyboard and the row below leave. */
const PANEL: StyleRecord = { flexDirection: 'column', flexShrink: 1, width: '100%', overflow: 'hidden' };
const FROM_BELOW = 100;
const SPRING = { damping: 20, stiffness: 100, mass: 1 };
const styles = StyleSheet.create({ row: { width: '100%' } });

/** Comes up with the conversation. */
const InputRow = ({ ref, children }: { ref: Ref<ViewElement>; children: ReactNode }) => {
  const { s5, s6 } = useDesignSystemTheme().spacing;
  const { bottom } = useSafeAreaInsets();
  const hasConversation = useSelector(selectHasConversation);
  const offset = useSharedValue(FROM_BELOW);
  const opacity = useSharedValue(hasConversation ? 1 : 0);
  useEffect(() => {
    if (!hasConversation) return;
    offset.set(withSpring(0, SPRING));
    opacity.set(withTiming(1, { duration: 500 }));
  }, [hasConversation, offset, opacity]);
  const entering = useAnimatedStyle(() => ({ opacity: opacity.value, transform: [{ translateY: offset.value }] }));
  const room = { paddingHorizontal: s6, paddingTop: s5, paddingBottom: Math.max(0, pxToNumber(s5) - bottom) };
  return (
    <Animated.View ref={ref} tabIndex={-1} style={[styles.row, entering]}>
      {hasConversation && <Box styles={room}>{children}</Box>}
    </Animated.View>
  );
};

/** Where the customer answers the assistant: by a choice in the panel, in writing or by voice. */
export const ChatInput = () => {
  const panelMessage = useSelector(selectAltMessage);
  const isConnected = useIsConnected();
  const { keyboardSettings } = useInputContext();
  const { isListening, listen, write } = useListening();
  const send = useSendText();
  const row = useRef<ViewElement>(null);
  useValueChangeReaction(useSelector(selectHaveChipsGone), (haveGone) => {
    if (haveGone) moveFocus(row.current); // the focus was on one of them
  });
  return (
    <Box styles={AREA} sx={useBackground()}>
      <TransfersProvider>
        {panelMessage && (
          <Box styles={PANEL}>
            <ChatAltInput message={panelMessage} />
          </Box>
        )}
      </TransfersProvider>
      <InputRow ref={row}>
        {isListening ? (
          <ChatVoiceInput onSend={send} onSwitchToText={write} />
        ) : (
          <ChatTextInput
            key={keyboardSettings?.layout}
            disabled={Boolean(panelMessage) && isConnected !== true}
            onSend={send}
            onSwitchToVoice={listen}
          />
        )}
      </InputRow>
    </Box>
  );
};
