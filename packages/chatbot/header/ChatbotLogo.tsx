import { Box, useThemeSpacing } from '@component-factory/base';
import { LinearGradient, Typography } from '@component-factory/components';
import { Images } from '@component-factory/theme-aurelle';
import { withMultiApp } from '@vantor/core/screen-kit/brand';
import { useTranslation } from 'react-i18next';
import { AssistantAvatar } from '#assets/drawings.tsx';

const SIDE = 40;
const LOGO = { width: 30, height: 30, fill: 'white' };
const ACCESSIBLE = { accessible: true };
const GRADIENT = {
  colors: [{ value: 'color_02.100' }, { value: '#c7ad50' }],
  useAngle: true,
  angle: 210,
  angleCenter: { x: -1.1, y: 0.15 },
} as const;

const ChatbotLogoTvq = () => (
  <Box
    styles={{ width: SIDE, height: SIDE }}
    accessibility={{ accessibilityRole: 'header', accessibilityLabel: useTranslation().t('chatbot.homePage.logo'), native: ACCESSIBLE }}
  >
    <LinearGradient
      {...GRADIENT}
      style={{ alignItems: 'center', justifyContent: 'center', borderRadius: SIDE / 2, borderBottomRightRadius: useThemeSpacing().s1 }}
    >
      <Images.LogoTvqMWhite {...LOGO} />
    </LinearGradient>
  </Box>
);

const ChatbotLogoQx = () => {
  const { t } = useTranslation();
  return (
    <Box
      sx={{ bg: 'color_01.70', pt: 's2', pr: 's6', pb: 's2', pl: 's2' }}
      styles={{ alignItems: 'center', justifyContent: 'center', borderRadius: useThemeSpacing().s8 }}
    >
      <AssistantAvatar />
      <Typography accessibilityRole="header" appearance="microcopy-75-02" colorToken="secondary-02-light" sx={{ pl: 's4' }}>
        {t('chatbot.homePage.logo')}
      </Typography>
    </Box>
  );
};

/** Who the customer talks to. */
export const ChatbotLogo = withMultiApp({ tvq: ChatbotLogoTvq, qx: ChatbotLogoQx });
