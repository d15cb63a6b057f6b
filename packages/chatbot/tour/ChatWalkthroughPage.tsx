import { Box, type BoxHandle } from '@component-factory/base';
import { ContainerWhiteGrowSafeAreaView } from '@vantor/core/screen-kit/containers';
import { Still } from '@vantor/core/widgets/walkthrough';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type TourPieces, useChatTour } from './useChatTour.ts';
import { WalkthroughHeader, WalkthroughHeaderMenuButton } from './WalkthroughHeader.tsx';
import { WalkthroughInput, WalkthroughVoiceButton } from './WalkthroughInput.tsx';
import { WalkthroughDefaultMessages, WalkthroughQuickReplies } from './WalkthroughMessages.tsx';

/** Shows how to talk to the assistant, on a chat that only looks like one. */
export const ChatWalkthroughPage = () => {
  const input = useRef<BoxHandle>(null);
  const voiceButton = useRef<BoxHandle>(null);
  const messages = useRef<BoxHandle>(null);
  const quickReplies = useRef<BoxHandle>(null);
  const menuButton = useRef<BoxHandle>(null);
  const pieces: TourPieces = [
    {},
    { element: <WalkthroughInput stepNumber={1} />, boxRef: input },
    { element: <WalkthroughVoiceButton />, boxRef: voiceButton },
    { element: <WalkthroughInput stepNumber={3} />, boxRef: input },
    { element: <WalkthroughDefaultMessages stepNumber={4} />, boxRef: messages },
    { element: <WalkthroughQuickReplies />, boxRef: quickReplies },
    { element: <WalkthroughHeaderMenuButton />, boxRef: menuButton, placement: 'top-end' },
  ];
  const step = useChatTour(pieces);
  return (
    <ContainerWhiteGrowSafeAreaView>
      <Still style={styles.page}>
        <WalkthroughHeader menuButtonRef={menuButton} />
        <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ ph: 's6', pb: 's5' }}>
          <WalkthroughDefaultMessages reference={messages} stepNumber={step} />
          {step >= 5 && <WalkthroughQuickReplies reference={quickReplies} />}
          <WalkthroughInput reference={input} stepNumber={step} voiceButtonRef={voiceButton} />
        </Box>
      </Still>
    </ContainerWhiteGrowSafeAreaView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'space-between' } });
