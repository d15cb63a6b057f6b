import { Drawer } from '@vantor/core/screen-kit';
import { createMultiAppHook } from '@vantor/core/screen-kit/brand';
import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ChatConfigContent } from './ChatConfigContent.tsx';

interface ChatSettings {
  openSettings: () => void;
  /** For the caller to draw, where the settings open in one. */
  settingsDrawer?: ReactNode;
}

const HEIGHT = 450;

const useSettingsLayer = (): ChatSettings => {
  const { t } = useTranslation();
  const { openSecondLayer } = useMultiLayerModalContext();
  const label = t('chatbot.homePage.menu.config.modalTitle');
  const headerTitle = { top: 10, middleContent: { title: label } };
  return { openSettings: () => openSecondLayer(<ChatConfigContent />, { label, headerTitle }) };
};

const useSettingsDrawer = (): ChatSettings => {
  const label = useTranslation().t('chatbot.homePage.menu.config.title');
  const [visible, setVisible] = useState(false);
  return {
    openSettings: () => setVisible(true),
    settingsDrawer: (
      <Drawer visible={visible} height={HEIGHT} dialog={{ label }} onCloseEnd={() => setVisible(false)}>
        <ChatConfigContent />
      </Drawer>
    ),
  };
};

/** Each brand has its own place for the settings. */
export const useChatSettings = createMultiAppHook({ tvq: useSettingsLayer, qx: useSettingsDrawer });
