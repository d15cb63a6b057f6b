import { Drawer } from '@vantor/core/screen-kit';
import { createMultiAppHook } from '@vantor/core/screen-kit/brand';
import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { HistoryModal } from './HistoryModal.tsx';
import { LeaveHistoryContext } from './LeaveHistoryContext.ts';

interface ChatHistory {
  openHistory: () => void;
  /** For the caller to draw, where the history opens in one. */
  historyDrawer?: ReactNode;
}

const useHistoryLayer = (): ChatHistory => {
  const label = useTranslation().t('chatbot.homePage.menu.history.pageTitle1');
  const { openSecondLayer, closeSecondLayer } = useMultiLayerModalContext();
  const history = (
    <LeaveHistoryContext value={closeSecondLayer}>
      <HistoryModal />
    </LeaveHistoryContext>
  );
  // It has a header of its own, which steps back with it when something opens above.
  return { openHistory: () => openSecondLayer(history, { label, showCloseIcon: false }) };
};

const useHistoryDrawer = (): ChatHistory => {
  const label = useTranslation().t('chatbot.homePage.menu.history.pageTitle1');
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return {
    openHistory: () => setVisible(true),
    historyDrawer: (
      <Drawer visible={visible} borderRadius="xSmall" zIndex={1} dialog={{ label }} onCloseEnd={close}>
        <LeaveHistoryContext value={close}>
          <HistoryModal />
        </LeaveHistoryContext>
      </Drawer>
    ),
  };
};

/** Each brand has its own place for the history. */
export const useChatHistory = createMultiAppHook({ tvq: useHistoryLayer, qx: useHistoryDrawer });
