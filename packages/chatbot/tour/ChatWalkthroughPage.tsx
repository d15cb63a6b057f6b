import { Box, type BoxHandle } from '@component-factory/base';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit/containers';
import { Still } from '@vantor/core/widgets/walkthrough';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type TourPieces, useChatTour } from './useChatTour.ts';
import { WalkthroughHeader, WalkthroughHeaderMenuButton } from './WalkthroughHeader.tsx';
import { WalkthroughInput, WalkthroughVoiceButton } from './WalkthroughInput.tsx';
import { WalkthroughDefaultMessages, WalkthroughQuickReplies } from './WalkthroughMessages.tsx';

/** Shows how to talk to the assistant, on a chat that only looks like one. */
export const ChatWalkthroughPage = () => {
  const inputRef = useRef<BoxHandle>(null);
  const voiceButtonRef = useRef<BoxHandle>(null);
  const defaultDialogMessagesRef = useRef<BoxHandle>(null);
  const quickReplyRef = useRef<BoxHandle>(null);
  const menuButtonRef = useRef<BoxHandle>(null);
  const pieces: TourPieces = [
    {},
    { element: <WalkthroughInput stepNumber={1} />, boxRef: inputRef },
    { element: <WalkthroughVoiceButton />, boxRef: voiceButtonRef },
    { element: <WalkthroughInput stepNumber={3} />, boxRef: inputRef },
    { element: <WalkthroughDefaultMessages stepNumber={4} />, boxRef: defaultDialogMessagesRef },
    { element: <WalkthroughQuickReplies />, boxRef: quickReplyRef },
    { element: <WalkthroughHeaderMenuButton />, boxRef: menuButtonRef, placement: 'top-end' },
  ];
  const step = useChatTour(pieces);
  return (
    <ContainerWhiteGrow>
      <Still style={styles.page}>
        <WalkthroughHeader menuButtonRef={menuButtonRef} />
        <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ ph: 's6', pb: 's5' }}>
          <WalkthroughDefaultMessages reference={defaultDialogMessagesRef} stepNumber={step} />
          {step >= 5 && <WalkthroughQuickReplies reference={quickReplyRef} />}
          <WalkthroughInput reference={inputRef} stepNumber={step} voiceButtonRef={voiceButtonRef} />
        </Box>
      </Still>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'space-between' } });
