import { Calendar, MobilePhone, Water } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { G } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';
import { Badge } from './Badge.tsx';
import { CardPicture } from './CardPicture.tsx';
import { Words } from './Words.tsx';

export const PaymentsCard = () => {
  const { t } = useTranslation();
  const rows = [
    { icon: Water.Outline, color: aurelle.cool, name: t('DMM.onboarding.pictures.water'), amount: '24,30 €' },
    { icon: MobilePhone.Outline, color: aurelle.warm, name: t('DMM.onboarding.pictures.phone'), amount: '39,90 €' },
  ] as const;
  return (
    <CardPicture>
      <Badge at={[128, 12]} icon={Calendar.Outline} color={aurelle.brand} diameter={40} />
      <Words at={[48, 56]} size={10}>
        {t('DMM.onboarding.pictures.leftToPay')}
      </Words>
      <Words at={[48, 77]} size={16} isBold color={aurelle.brand}>
        64,20 €
      </Words>
      {rows.map(({ icon, color, name, amount }, index) => (
        <G key={name} y={108 + index * 40}>
          <Badge at={[60, 0]} icon={icon} color={color} diameter={24} />
          <Words at={[78, -2]} size={9}>
            {name}
          </Words>
          <Words at={[78, 11]} size={10} isBold>
            {amount}
          </Words>
        </G>
      ))}
    </CardPicture>
  );
};
