import { Box, type BoxHandle } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { formatTimestamp } from '@vantor/core/utilities';
import { type Ref, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import { useCustomerName } from '#enrolment/onboarding/useCustomerName.ts';
import { ChipWithIcon } from './ChipWithIcon.tsx';

const COLUMN = { flexDirection: 'column', width: '100%' } as const;

interface WalkthroughDefaultMessagesProps {
  reference?: Ref<BoxHandle>;
  stepNumber: number;
}

/** The assistant's greeting, and from the second step on the customer's question. */
export const WalkthroughDefaultMessages = ({ reference, stepNumber }: WalkthroughDefaultMessagesProps) => {
  const { t } = useTranslation();
  const userName = useCustomerName();
  const [now] = useState(() => new Date().toISOString());
  return (
    <Box ref={reference} styles={COLUMN}>
      <Box styles={{ justifyContent: 'center' }} sx={{ pb: 's6' }}>
        {/* In the spotlight it stands on the dimmed screen. */}
        <Typography appearance="microcopy-100-03" sx={stepNumber === 4 ? { color: 'color_01.50' } : undefined}>
          {formatTimestamp(now)}
        </Typography>
      </Box>
      <ChatBubble variant="bot" isSequential text={t('chatbot.walkthrough.defaultMessages.first', { userName })} />
      <ChatBubble variant="bot" text="Em que posso ajudar?" />
      {stepNumber >= 2 && <ChatBubble variant="client" text={t('chatbot.walkthrough.steps.step1.inputValue')} />}
    </Box>
  );
};

/** The assistant's answer, with chips to go on. */
export const WalkthroughQuickReplies = ({ reference }: { reference?: Ref<BoxHandle> }) => {
  const { t } = useTranslation();
  const chips = (
    <Box sx={{ ph: 's6', pt: 's4', gap: 's4' }}>
      <ChipWithIcon text={t('chatbot.walkthrough.steps.step5.chip1')} />
      <ChipWithIcon text={t('chatbot.walkthrough.steps.step5.chip2')} />
    </Box>
  );
  return (
    <Box ref={reference} styles={COLUMN}>
      <ChatBubble variant="bot" text={<HtmlToTypography html={t('chatbot.walkthrough.steps.step5.message')} />} quickReplies={chips} />
    </Box>
  );
};
