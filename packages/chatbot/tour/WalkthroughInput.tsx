import { Box, type BoxHandle } from '@component-factory/base';
import { ComposedElement, RoundButton, Typography } from '@component-factory/components';
import { Delete, Send } from '@component-factory/icons/aurelle';
import { DeleteTrash, Mic, PaperPlane } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import { AudioVisualizer } from '@vantor/core/widgets/audio';
import { ChatInput } from '@vantor/core/widgets/chat';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { useMockVoice } from './useMockVoice.ts';

interface WalkthroughInputProps {
  reference?: Ref<BoxHandle>;
  stepNumber: number;
  voiceButtonRef?: Ref<BoxHandle>;
}

const useLook = createLook({
  tvq: { send: { source: Send.Fill }, discard: Delete.Outline, appearance: undefined },
  qx: { send: { source: PaperPlane.Outline }, discard: DeleteTrash.Fill, appearance: 'primary-200' },
} as const);
const LIGHT = 'color_01.50';
const READ_ONLY = { editable: false, multiline: true };

export const WalkthroughVoiceButton = ({ reference }: { reference?: Ref<BoxHandle> }) => (
  <Box ref={reference}>
    <RoundButton icon={{ source: Mic.Outline }} appearance={useLook().appearance} />
  </Box>
);

const VoiceResult = ({ volume }: { volume: number }) => {
  const { t } = useTranslation();
  const { send, discard, appearance } = useLook();
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <Typography textAlign="center" sx={{ color: LIGHT }}>
        {t('chatbot.walkthrough.steps.step3.voiceResultText')}
      </Typography>
      <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }}>
        <ComposedElement mode="inner" size="medium" icon={{ source: discard, svgProps: { width: 35, height: 35 } }} fill={LIGHT} />
        <Box styles={{ flex: 1, overflow: 'hidden' }} sx={{ ml: 's3', mr: 's3' }}>
          <AudioVisualizer numberOfBars={28} barColor={LIGHT} playState="running" value={volume} />
        </Box>
        <RoundButton icon={send} appearance={appearance} />
      </Box>
    </Box>
  );
};

/** The chat's input, and at the third step what it makes of the customer's voice. */
export const WalkthroughInput = ({ reference, stepNumber, voiceButtonRef }: WalkthroughInputProps) => {
  const { t } = useTranslation();
  const { send, appearance } = useLook();
  const volume = useMockVoice(stepNumber === 3);
  const isWriting = stepNumber === 1;
  return (
    <Box ref={reference} styles={{ width: '100%', alignItems: 'center' }} sx={{ gap: 's6' }}>
      {stepNumber === 3 ? (
        <VoiceResult volume={volume} />
      ) : (
        <>
          <ChatInput
            value={isWriting ? t('chatbot.walkthrough.steps.step1.inputValue') : undefined}
            placeholder={t('chatbot.homePage.inputPlaceholder')}
            native={READ_ONLY}
          />
          {isWriting ? <RoundButton icon={send} appearance={appearance} /> : <WalkthroughVoiceButton reference={voiceButtonRef} />}
        </>
      )}
    </Box>
  );
};
