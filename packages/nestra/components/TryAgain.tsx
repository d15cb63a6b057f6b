import { TryAgain as CoreTryAgain } from '@vantor/core/screen-kit/failures';
import { useTranslation } from 'react-i18next';

/** Stands in place of what the savings service couldn't give. */
export const TryAgain = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return <CoreTryAgain text={t('nestra.genericError.title')} label={t('nestra.tryAgain')} onPress={onPress} />;
};
