import { TryAgain } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const styles = { flex: 1, justifyContent: 'center' } as const;

export const TagsFailure = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  return <TryAgain text={t('DMM.tags.failure')} label={t('DMM.tags.toasts.retryButton')} onPress={onRetry} styles={styles} />;
};
