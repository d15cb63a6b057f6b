import { Button, Link } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface ClearButtonProps {
  clearButtonEnabled: boolean;
  onPress: () => void;
}

const ClearButtonTvq = ({ clearButtonEnabled, onPress }: ClearButtonProps) => {
  const { t } = useTranslation();
  return (
    <Button appearance="outline" variant="light" size="small" fixedWidth={false} disabled={!clearButtonEnabled} onPress={onPress}>
      {t('DMM.filter.clearButton')}
    </Button>
  );
};

const ClearButtonQx = ({ clearButtonEnabled, onPress }: ClearButtonProps) => {
  const { t } = useTranslation();
  return <Link size="medium" middleContent={t('DMM.filter.clearButton')} disabled={!clearButtonEnabled} onPress={onPress} />;
};

export const ClearButton = withMultiApp({ tvq: ClearButtonTvq, qx: ClearButtonQx });
