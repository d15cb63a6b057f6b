import { useTranslation } from 'react-i18next';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { ClearButton } from './ClearButton.tsx';

interface FiltersHeaderProps {
  clearButtonEnabled: boolean;
  onClear: () => void;
  onClose: () => void;
}

export const FiltersHeader = ({ clearButtonEnabled, onClear, onClose }: FiltersHeaderProps) => {
  const { t } = useTranslation();
  return (
    <HeaderBase
      title={t('DMM.filter.header')}
      iconLeft
      onPressLeft={onClose}
      contentRight={<ClearButton clearButtonEnabled={clearButtonEnabled} onPress={onClear} />}
    />
  );
};
