import { Drawer } from '@vantor/core/screen-kit';
import { createMultiAppHook } from '@vantor/core/screen-kit/brand';
import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { HistoryModal } from './HistoryModal.tsx';

interface ChatHistory {
  openHistory: () => void;
  /** For the caller to draw, where the history opens in one. */
  historyDrawer?: ReactNode;
}

/** The history has its own, which steps back with it when something opens above. */
const WITHOUT_HEADER = { showCloseIcon: false };

const useHistoryLayer = (): ChatHistory => {
  const { openSecondLayer } = useMultiLayerModalContext();
  return { openHistory: () => openSecondLayer(<HistoryModal />, WITHOUT_HEADER) };
};

const useHistoryDrawer = (): ChatHistory => {
  const label = useTranslation().t('chatbot.homePage.menu.history.pageTitle1');
  const [visible, setVisible] = useState(false);
  return {
    openHistory: () => setVisible(true),
    historyDrawer: (
      <Drawer visible={visible} borderRadius="xSmall" zIndex={1} dialog={{ label }} onCloseEnd={() => setVisible(false)}>
        <HistoryModal />
      </Drawer>
    ),
  };
};

/** Each brand has its own place for the history. */
export const useChatHistory = createMultiAppHook({ tvq: useHistoryLayer, qx: useHistoryDrawer });
