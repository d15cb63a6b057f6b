import { useTranslation } from 'react-i18next';
import { aurelle } from '#components/animations/shapes.ts';
import { CardPicture } from './CardPicture.tsx';
import { Ring } from './Ring.tsx';
import { Words } from './Words.tsx';

const { brand, light } = aurelle;

export const BudgetCard = () => {
  const { t } = useTranslation();
  return (
    <CardPicture>
      <Words at={[16, 28]} size={11} isBold>
        {t('DMM.onboarding.pictures.budget')}
      </Words>
      <Ring
        at={[74, 88]}
        radius={36}
        thickness={10}
        parts={[
          { color: brand, share: 68 },
          { color: light, share: 32 },
        ]}
      />
      <Words at={[74, 93]} size={14} isBold anchor="middle">
        68%
      </Words>
      <Words at={[74, 154]} size={9} anchor="middle">
        {t('DMM.onboarding.pictures.leftToSpend')}
      </Words>
      <Words at={[74, 171]} size={13} isBold anchor="middle" color={brand}>
        205 €
      </Words>
    </CardPicture>
  );
};
