import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, RoundButton, Typography } from '@component-factory/components';
import { Delete, MicOn, Send } from '@component-factory/icons/aurelle';
import { DeleteTrash, Mic, PaperPlane } from '@component-factory/icons/solenne';
import { useVoiceRecognition } from '@vantor/core/phone';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { useAutoSend } from './useAutoSend.ts';
import { useTranscript } from './useTranscript.ts';
import { VoiceVolumeBars } from './VoiceVolumeBars.tsx';

interface ChatVoiceInputProps {
  onSend: (text: string) => void;
  onSwitchToText: () => void;
}

interface Look {
  appearance: TypographyAppearance;
  discard: IconForm;
  send: IconForm;
  record: IconForm;
  iconSize?: { width: number; height: number };
}
const useLook = createLook<Look>({
  tvq: { appearance: 'body-100-02', discard: Delete.Outline, send: Send.Fill, record: MicOn.Fill, iconSize: { width: 28, height: 28 } },
  qx: { appearance: 'body-100-01', discard: DeleteTrash.Fill, send: PaperPlane.Outline, record: Mic.Fill },
});

/** Of a long speech the latest words show. */
const styles = StyleSheet.create({ transcript: { flexGrow: 0, maxHeight: 160, marginBottom: 6 } });

const selectSendsByItself = ({ appState }: ChatbotRootState) => appState.chatbot.settings.autoSendAudioMessage;

/** Writes down what the customer says, and sends it. */
export const ChatVoiceInput = ({ onSend, onSwitchToText }: ChatVoiceInputProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const sendsByItself = useSelector(selectSendsByItself);
  const { start, result, partialResult, isRecording, volume } = useVoiceRecognition();
  const transcript = useTranscript(result, partialResult);
  const scroller = useRef<ScrollViewInstance>(null);

  useEffect(() => {
    start().catch((error: unknown) => console.debug('Chatbot: nobody listens', error));
  }, [start]);

  /** A call can end the recognition before it is certain of the last words. */
  const isReady = Boolean(result || (transcript && !isRecording));
  const send = () => {
    onSend(transcript);
    onSwitchToText();
  };
  const progress = useAutoSend({ isOn: sendsByItself && isRecording, heard: partialResult, isReady, send });
  const ring = { progress: { start: 0, end: progress }, duration: 0, color: 'color_07.100', backgroundColor: 'transparent' } as const;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <ScrollView ref={scroller} style={styles.transcript} onContentSizeChange={() => scroller.current?.scrollToEnd()}>
        <Typography appearance={look.appearance} colorToken={transcript ? 'secondary-light' : 'primary-light'} textAlign="center">
          {transcript || t('chatbot.homePage.voiceInputPlaceholder')}
        </Typography>
      </ScrollView>
      <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }}>
        <ComposedElement
          mode="inner"
          size="medium"
          icon={{ source: look.discard, svgProps: { width: 35, height: 35 } }}
          fill="color_02.100"
          accessibility={{ accessibilityLabel: t('chatbot.homePage.input.discard') }}
          onPress={onSwitchToText}
        />
        <Box sx={{ ml: 's3', mr: 's3' }} styles={{ flex: 1, overflow: 'hidden' }}>
          <VoiceVolumeBars volume={volume} />
        </Box>
        <RoundButton
          icon={{ source: isRecording || isReady ? look.send : look.record, svgProps: look.iconSize }}
          accessibility={{ accessibilityLabel: t('chatbot.homePage.input.send') }}
          progressBar={sendsByItself ? ring : undefined}
          disabled={!isReady}
          onPress={send}
        />
      </Box>
    </Box>
  );
};
