import { useToast } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { TOAST_DISMISS_TIMER } from '#constants/limits.ts';

/** For a page that closes before the server has made its change. */
export const useTellLate = () => {
  const { t } = useTranslation();
  const { show } = useToast();
  return () => show({ title: t('DMM.setupMonthlyCycleModal.recalculateOverlay'), dismissTimer: TOAST_DISMISS_TIMER, progressBar: false });
};
