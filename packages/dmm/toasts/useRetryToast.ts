import { useHandler } from '@component-factory/base';
import { useToast as useDesignSystemToast } from '@component-factory/components';
import { createMultiAppHook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { TOAST_DISMISS_TIMER } from '#constants/limits.ts';
import { ToastStatus } from '#constants/ToastStatus.ts';

export interface RetryToastOptions {
  feedbackStatus?: ToastStatus | 'neutral';
  /** Translated, as is the next one. */
  label?: string;
  /** The first brand's second line. */
  bottomLabel?: string;
  /** Offers to try again, in the first brand. */
  showButton?: boolean;
  onRetry?: () => void;
  /** Milliseconds. */
  dismissTimer?: number;
}

const useRetryToastTvq = () => {
  const { t } = useTranslation();
  const { show, hide } = useDesignSystemToast();
  const showToast = useHandler((options: RetryToastOptions) => {
    const { feedbackStatus, label, bottomLabel = '', showButton, onRetry, dismissTimer = TOAST_DISMISS_TIMER } = options;
    const hasFailed = feedbackStatus === ToastStatus.ERROR || feedbackStatus === ToastStatus.WARNING;
    const retry = () => {
      hide?.(); // a second press would send the change twice
      onRetry?.();
    };
    show?.({
      feedbackStatus,
      dismissTimer,
      progressBar: false,
      title: label,
      description: bottomLabel,
      actionButtonProps: hasFailed && showButton ? { label: t('DMM.tags.toasts.retryButton'), onPress: retry } : undefined,
    });
  });
  return { showToast };
};

const useRetryToastQx = () => {
  const { show } = useDesignSystemToast();
  const showToast = useHandler(({ feedbackStatus, label, dismissTimer = TOAST_DISMISS_TIMER }: RetryToastOptions) =>
    show?.({ feedbackStatus, dismissTimer, progressBar: false, description: label }),
  );
  return { showToast };
};

/** Tells how an operation ended, and can offer to try again. */
export const useRetryToast = createMultiAppHook({ tvq: useRetryToastTvq, qx: useRetryToastQx });
