/*
 * Shows a chat with balloons and an input, a bar visualizer fed with random values, and the design
 * system's plain balloons for comparison. Sent messages live in the conversation's state, while
 * the text being typed stays in the input and is fetched through its ref on sending.
 */
import { Box } from '@component-factory/base';
import { Button, ChatBalloon as PlainChatBalloon, Typography } from '@component-factory/components';
import { AudioVisualizer, ChatBalloon, ChatInput, type ChatInputHandle, TypographyHighlight } from '@vantor/core/widgets';
import { useEffect, useRef, useState } from 'react';

const GREETING = 'Olá! Posso ajudar com transferências, cartões, contas e tudo o que precisar de saber sobre o seu dinheiro.';

const Conversation = () => {
  const [sent, setSent] = useState(['Quanto gastei este mês?', 'E em restaurantes?']);
  // Fed by the input's onChange, apart from sending, which reads the input directly.
  const [reported, setReported] = useState('');
  const input = useRef<ChatInputHandle>(null);
  const send = () => {
    // A missing ref gives undefined and a message of blanks trims to an empty string; neither is
    // added to the list.
    const text = input.current?.getValue().trim();
    if (text) setSent([...sent, text]);
    // Runs whether or not anything was added, so blanks are wiped as well.
    input.current?.clear();
  };
  return (
    <Box styles={{ flexDirection: 'column', gap: 8 }}>
      <ChatBalloon text={GREETING} />
      {sent.map((text, index) => (
        <ChatBalloon key={text} variant="client" appearance={index === 0 ? 'singleRight' : 'sequentialRight'} text={text} />
      ))}
      <ChatBalloon
        variant="collaborator"
        text={
          <>
            Em <TypographyHighlight appearance="body-100-01">restaurantes</TypographyHighlight> gastou 84 EUR.
          </>
        }
      />
      <ChatBalloon typing />
      <Box styles={{ gap: 8, alignItems: 'center' }}>
        <ChatInput
          ref={input}
          testID="chat-input"
          placeholder="Escreva a sua mensagem"
          debounce={100}
          native={{ multiline: true }}
          onChange={setReported}
        />
        <Button size="small" onPress={send}>
          Enviar
        </Button>
      </Box>
      <Typography>{`Reported: ${reported}`}</Typography>
    </Box>
  );
};

const Voice = () => {
  const [value, setValue] = useState(0.5);
  // Only the visualizer gets this; the timer below goes on changing the value while it is paused.
  const [playState, setPlayState] = useState('running');
  // The empty dependency list means one timer per mount, and the cleanup stops it on leaving.
  useEffect(() => {
    // Gives values from 0.3 up to just under 4.3, ten times a second; a random 0.5 yields 2.3.
    const timer = setInterval(() => setValue(0.3 + Math.random() * 4), 100);
    return () => clearInterval(timer);
  }, []);
  return (
    <Box onPress={() => setPlayState(playState === 'running' ? 'paused' : 'running')}>
      <AudioVisualizer value={value} playState={playState} numberOfBars={28} />
    </Box>
  );
};

export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24 }}>
    <Conversation />
    <Box>
      <ChatInput placeholder="Com câmara" icon={{ type: 'camera' }} borderColor="red" value="Um texto" />
    </Box>
    <Voice />
    <Box styles={{ flexDirection: 'column' }}>
      <PlainChatBalloon text="Do sistema de design" />
      <PlainChatBalloon text="E outro" appearance="sequentialLeft" />
      <PlainChatBalloon typing variant="client" appearance="singleRight" />
    </Box>
  </Box>
);
