import { pxToNumber } from '@component-factory/base';
import { ArrowRightUp } from '@component-factory/icons/aurelle';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { ScrollView } from 'react-native';
import { ChipAnimate } from '#components/ChipAnimate.tsx';
import type { BotButton } from '#messages/index.ts';

interface ChatRedirectChipsProps {
  buttons: readonly BotButton[];
  onPressChip: (button: BotButton) => void;
  animated?: boolean;
  delayBetweenButtons?: number;
}

const OUTWARDS = { icon: { source: ArrowRightUp.Outline, svgProps: { fill: 'black' } } } as const;

/** Chips above the input, in a row. */
export const ChatRedirectChips = ({ buttons, onPressChip, animated, delayBetweenButtons = 20 }: ChatRedirectChipsProps) => {
  const { s2, s6 } = useDesignSystemTheme().spacing;
  const { callback: press } = useThrottleCallback(onPressChip);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingTop: pxToNumber(s2), paddingHorizontal: pxToNumber(s6) }}
    >
      {buttons.map((button, position) => {
        const isRedirect = button.type === 'Redirect';
        return (
          <ChipAnimate
            key={button.id ?? button.index ?? position}
            appearance="primary"
            label={button.text}
            endContent={isRedirect ? OUTWARDS : undefined}
            testID={isRedirect ? `chatbot-redirect-chip-${position}` : undefined}
            animated={animated}
            renderDelay={delayBetweenButtons * position}
            onPress={() => press(button)}
          />
        );
      })}
    </ScrollView>
  );
};
