import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Balloon } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { selectTotalBroadcastMessages } from '#state/selectors.ts';
import { useShowBroadcast } from './useShowBroadcast.ts';

const BETWEEN = { width: '100%', height: 40, alignItems: 'center', justifyContent: 'space-between' } as const;
const MIDDLE = { height: '100%', alignItems: 'center' } as const;
const SLOP = { left: 20, right: 20 };
const selectIsLoading = ({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus === BotMessageStatus.Loading;

/** Tells of the bank's messages that the customer hasn't seen, and brings the next one. */
export const Broadcast = () => {
  const { t } = useTranslation();
  const totalBroadcastMessages = useSelector(selectTotalBroadcastMessages) ?? 0;
  const isLoading = useSelector(selectIsLoading);
  const show = useShowBroadcast();
  if (totalBroadcastMessages <= 0) return null;
  return (
    <Box sx={{ bg: 'color_01.400', ph: 's6' }} styles={BETWEEN}>
      <Box styles={MIDDLE}>
        <Balloon.Outline size={24} fill="#fff" />
        <Typography appearance="body-75-02" sx={{ color: 'color_01.50', ml: 's5' }}>
          {totalBroadcastMessages > 1 ? t('chatbot.broadcast.newMessages', { totalBroadcastMessages }) : t('chatbot.broadcast.newMessage')}
        </Typography>
      </Box>
      <Box styles={MIDDLE} hitSlop={SLOP} disabled={isLoading} onPress={show} accessibility={{ accessibilityRole: 'button' }}>
        <Typography appearance="body-75-03" sx={{ color: isLoading ? 'color_01.90' : 'color_01.50' }}>
          Ver
        </Typography>
      </Box>
    </Box>
  );
};
