import { Box, Platform, type SxRecord } from '@component-factory/base';
import { DividerLine, Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { ToggleOption } from './ToggleOption.tsx';

interface Look {
  panel: SxRecord;
  heading: SxRecord;
  title: TypographyProps;
  description: TypographyProps;
  options?: SxRecord;
  /** Only the first brand offers to turn speech off. */
  showPlayAudioOption: boolean;
}

const useLook = createLook<Look>({
  tvq: {
    panel: { mh: 's7' },
    heading: { mt: 's8', mb: 's6' },
    title: { appearance: 'subtitle-100-03', sx: { mb: 's6' } },
    description: { appearance: 'body-100-02', colorsLevel: 'neutralPrimary' },
    showPlayAudioOption: true,
  },
  qx: {
    panel: Platform.is('android') ? { pb: 's7' } : {},
    heading: { m: 's7' },
    title: { appearance: 'subtitle-200-01', sx: { mb: 's4' } },
    description: { appearance: 'body-100-01', colorsLevel: 'primary' },
    options: { ph: 's7', pb: 's7', bg: 'color_01.60' },
    showPlayAudioOption: false,
  },
});

const COLUMN = { flexDirection: 'column' } as const;
const selectSettings = ({ appState }: ChatbotRootState) => appState.chatbot.settings;
const selectIsSaving = ({ appState }: ChatbotRootState) => appState.chatbot.isLoading;

/** How the customer wants to talk to the assistant. A switch moves once the service has stored it. */
export const ChatConfigContent = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const settings = useSelector(selectSettings);
  const isSaving = useSelector(selectIsSaving);
  const look = useLook();

  const option = (name: 'playAudio' | 'autoSendAudioMessage') => ({
    label: t(`chatbot.homePage.menu.config.${name}`),
    on: settings[name],
    disabled: isSaving,
    onPress: () => dispatch(ChatbotActions.updateSettingsRequest({ ...settings, [name]: !settings[name] })),
  });
  return (
    <Box sx={look.panel} styles={COLUMN}>
      <Box sx={look.heading} styles={COLUMN}>
        <Typography {...look.title}>{t('chatbot.homePage.menu.config.title')}</Typography>
        <Typography {...look.description}>{t('chatbot.homePage.menu.config.titleDesc')}</Typography>
      </Box>
      <Box sx={look.options} styles={COLUMN}>
        {look.showPlayAudioOption && (
          <>
            <ToggleOption {...option('playAudio')} />
            <DividerLine backgroundColor="color_01.70" />
          </>
        )}
        <ToggleOption {...option('autoSendAudioMessage')} description={t('chatbot.homePage.menu.config.autoSendAudioMessageDesc')} />
      </Box>
    </Box>
  );
};
