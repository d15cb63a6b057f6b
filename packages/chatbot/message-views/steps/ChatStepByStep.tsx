import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ChipAnimate } from '#components/ChipAnimate.tsx';
import type { StepByStepItem } from '#messages/index.ts';
import { StepByStepContent } from './StepByStepContent.tsx';

export interface StepChipProps {
  animated?: boolean;
  /** Milliseconds until the message comes. */
  renderDelay?: number;
  delayBetweenButtons?: number;
  stopTTS?: () => void;
  pressable?: boolean;
}

interface ChatStepByStepProps extends StepChipProps {
  item?: readonly StepByStepItem[];
  label?: string;
  /** A message of its own, and not one of several chips. */
  isStep?: boolean;
}

const NONE: readonly StepByStepItem[] = [];
const MARGINS = { marginTop: -12, marginBottom: 16, alignItems: 'flex-start' } as const;

/** A chip that opens the steps of a guide. */
export const ChatStepByStep = ({
  item = NONE,
  label,
  animated,
  renderDelay = 0,
  delayBetweenButtons = 20,
  isStep = true,
  stopTTS,
  pressable = true,
}: ChatStepByStepProps) => {
  const { t } = useTranslation();
  const { openSecondLayer } = useMultiLayerModalContext();
  const open = () => {
    stopTTS?.();
    openSecondLayer(<StepByStepContent steps={item} />);
  };
  return (
    <View style={isStep && MARGINS}>
      <ChipAnimate
        appearance="primary"
        label={label ?? t('chatbot.homePage.chatMessages.stepByStep.seeSteps')}
        animated={animated}
        renderDelay={renderDelay + delayBetweenButtons}
        disabled={!pressable}
        onPress={open}
      />
    </View>
  );
};
