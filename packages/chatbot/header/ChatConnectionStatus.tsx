import { Box, useThemeSpacing } from '@component-factory/base';
import { Lottie, Typography } from '@component-factory/components';
import { Animations } from '@component-factory/theme-solenne/assets';
import { useTranslation } from 'react-i18next';

/** Stands in the logo's place until there is a connection. */
export const ChatConnectionStatus = () => {
  const side = useThemeSpacing().s4;
  return (
    <Box styles={{ width: '100%', height: 20, justifyContent: 'center', alignItems: 'baseline' }}>
      <Typography appearance="microcopy-100-02">{useTranslation().t('chatbot.homePage.header.waitingForConnection')}</Typography>
      <Box sx={{ ml: 's2' }}>
        <Lottie animationData={Animations.LoadingChatbot} width={side} height={side} />
      </Box>
    </Box>
  );
};
