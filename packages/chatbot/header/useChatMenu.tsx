import type { IconForm } from '@component-factory/base';
import * as aurelle from '@component-factory/icons/aurelle';
import * as solenne from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import { compact } from 'es-toolkit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ChatbotFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useChatHistory } from '#history/useChatHistory.tsx';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { useChatbotNavigation } from '#navigation/useChatbotNavigation.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useChatSettings } from './settings/useChatSettings.tsx';

interface Look {
  settings: IconForm;
  history: IconForm;
  walkthrough: IconForm;
  terms: IconForm;
  /** Only the first brand offers to talk to a person. */
  person?: IconForm;
}

const useLook = createLook<Look>({
  tvq: {
    settings: aurelle.Config.Fill,
    history: aurelle.Time.Fill,
    walkthrough: aurelle.Faqs.Fill,
    terms: aurelle.Doc.Fill,
    person: aurelle.User.Fill,
  },
  qx: {
    settings: solenne.Settings.Outline,
    history: solenne.Redo.Outline,
    walkthrough: solenne.QuestionB.Outline,
    terms: solenne.FileText.Outline,
  },
});

const { CHATBOT_CONDITIONS_PDF_FULL, CHATBOT_WALKTHROUGH } = ChatbotPaths;
type Destination = typeof CHATBOT_CONDITIONS_PDF_FULL | typeof CHATBOT_WALKTHROUGH;

/** What the assistant's menu has, and its owner draws. A page opens once the menu has gone. */
export const useChatMenu = () => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useChatbotNavigation();
  const { sendAction } = useChatTurns();
  const { stopTTS } = useTTSContext();
  const { openSettings, settingsDrawer } = useChatSettings();
  const { openHistory, historyDrawer } = useChatHistory();
  const icons = useLook();
  const [visible, setVisible] = useState(false);
  const [next, setNext] = useState<Destination>();

  const open = () => {
    ChatbotFirebaseActionEventsCreators.chat.clickMenu();
    Keyboard.dismiss();
    stopTTS();
    setVisible(true);
  };
  const close = () => {
    Keyboard.dismiss();
    setVisible(false);
  };
  const goOn = () => {
    if (next) navigate(next);
    setNext(undefined);
  };
  const entry = (title: string, iconSource: IconForm, choose: () => void) => ({
    title,
    iconSource,
    onPress: () => {
      setVisible(false);
      choose();
    },
  });
  const callAssistant = t('chatbot.homePage.menu.buttons.talkToAnAssistant');
  const items = compact([
    entry(t('chatbot.homePage.menu.buttons.config'), icons.settings, openSettings),
    entry(t('chatbot.homePage.menu.buttons.historic'), icons.history, openHistory),
    canOpen(CHATBOT_WALKTHROUGH) &&
      entry(t('chatbot.homePage.menu.buttons.howToUsePersonalAssistant'), icons.walkthrough, () => setNext(CHATBOT_WALKTHROUGH)),
    canOpen(CHATBOT_CONDITIONS_PDF_FULL) &&
      entry(t('chatbot.homePage.menu.buttons.termsAndServices'), icons.terms, () => setNext(CHATBOT_CONDITIONS_PDF_FULL)),
    icons.person && entry(callAssistant, icons.person, () => sendAction({ type: 'CallAssistant', label: callAssistant })),
  ]);
  const drawers = (
    <>
      {settingsDrawer}
      {historyDrawer}
    </>
  );
  return { items, visible, open, close, goOn, drawers };
};
