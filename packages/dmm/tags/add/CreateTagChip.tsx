import { Button, type ButtonProps } from '@component-factory/components';
import { Plus } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const useVariant = createLook<ButtonProps['variant']>({ tvq: undefined, qx: 'light' });

export const CreateTagChip = ({ handleCreateTag }: { handleCreateTag: () => void }) => {
  const { t } = useTranslation();
  return (
    <Button size="small" appearance="outline" variant={useVariant()} leftIcon={{ source: Plus.Outline }} onPress={handleCreateTag}>
      {t('DMM.tags.create')}
    </Button>
  );
};
