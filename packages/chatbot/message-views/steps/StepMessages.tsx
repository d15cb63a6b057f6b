import { useTTSContext } from '#speech/TTSContext.ts';
import type { MessageViewProps } from '../views.ts';
import { ChatMultiStepByStep } from './ChatMultiStepByStep.tsx';
import { ChatStepByStep } from './ChatStepByStep.tsx';

export const StepByStepMessage = ({ message, delay }: MessageViewProps<'StepByStep'>) => {
  const { stopTTS } = useTTSContext();
  return <ChatStepByStep item={message.component.steps?.stepByStep} animated={delay > 0} renderDelay={delay} stopTTS={stopTTS} />;
};

export const MultiStepByStepMessage = ({ message, delay }: MessageViewProps<'MultiStepByStep'>) => {
  const { stopTTS } = useTTSContext();
  const { multiStepDetails } = message.component.multiStepByStep ?? {};
  return <ChatMultiStepByStep item={multiStepDetails} animated={delay > 0} renderDelay={delay} stopTTS={stopTTS} />;
};
