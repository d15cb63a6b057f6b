import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useQuitModal } from '#navigation/useQuitModal.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

/** Asks whether to give up a new rule. That leads to the vault's page, or to where `leave` does. */
export const useModalCloseRules = (leave?: () => void) => {
  const { t } = useTranslation();
  const { resetToVault } = useNestraNavigation();
  const isGivenUp = useRef(false);
  const openModalCloseRules = useQuitModal({
    title: t('nestra.rules.closeSchedulePlan.title'),
    description: t('nestra.rules.closeSchedulePlan.description'),
    quit: t('nestra.rules.closeSchedulePlan.quit'),
    back: t('nestra.rules.closeSchedulePlan.back'),
    onQuit: () => {
      isGivenUp.current = true;
    },
    leave: leave ?? (() => resetToVault()),
  });
  /** The page is still there for a moment then. */
  const hasQuit = () => isGivenUp.current;
  return { openModalCloseRules, hasQuit };
};
