import { Calendar, MobilePhone, Subscription, Water } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { G } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';
import { Badge } from './Badge.tsx';
import { Panel } from './Panel.tsx';
import { Picture } from './Picture.tsx';
import { Words } from './Words.tsx';

const { brand, gold, warm, cool } = aurelle;

/** What is still to be paid, day by day. */
export const PaymentsStory = () => {
  const { t } = useTranslation();
  const rows = [
    { icon: Water.Outline, color: cool, name: t('DMM.onboarding.pictures.water'), day: 12, amount: '24,30 €' },
    { icon: MobilePhone.Outline, color: warm, name: t('DMM.onboarding.pictures.phone'), day: 18, amount: '39,90 €' },
    { icon: Subscription.Outline, color: gold, name: t('DMM.onboarding.pictures.subscriptions'), day: 21, amount: '18,80 €' },
  ] as const;
  return (
    <Picture width={300} height={282}>
      <Panel at={[24, 76]} width={252} height={192} isRaised>
        {rows.map(({ icon, color, name, day, amount }, index) => (
          <G key={name} y={32 + index * 50}>
            <Badge at={[32, 30]} icon={icon} color={color} diameter={34} />
            <Words at={[60, 27]} size={12}>
              {name}
            </Words>
            <Words at={[60, 42]} size={9} color="#68707A">
              {t('DMM.onboarding.pictures.day', { day })}
            </Words>
            <Words at={[236, 34]} size={12} isBold anchor="end">
              {amount}
            </Words>
          </G>
        ))}
      </Panel>
      <Panel at={[52, 14]} width={196} height={76} isRaised>
        <Badge at={[38, 38]} icon={Calendar.Outline} color={brand} diameter={42} />
        <Words at={[70, 32]} size={11}>
          {t('DMM.onboarding.pictures.leftToPay')}
        </Words>
        <Words at={[70, 56]} size={20} isBold color={brand}>
          83,00 €
        </Words>
      </Panel>
    </Picture>
  );
};
