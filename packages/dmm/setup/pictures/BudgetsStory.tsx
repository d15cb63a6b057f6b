import { Clothing, Restaurant, Supermarket } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { aurelle } from '#components/animations/shapes.ts';
import { Panel } from './Panel.tsx';
import { Phone } from './Phone.tsx';
import { Picture } from './Picture.tsx';
import { Ring } from './Ring.tsx';
import { SharesPanel } from './SharesPanel.tsx';
import { Words } from './Words.tsx';

const { brand, light, warm, cool } = aurelle;

/** A budget, and how much of it is left. */
export const BudgetsStory = () => {
  const { t } = useTranslation();
  const rows = [
    { icon: Supermarket.Outline, color: brand, name: t('DMM.onboarding.pictures.supermarket'), amount: '310 / 400 €', share: 78 },
    { icon: Restaurant.Outline, color: warm, name: t('DMM.onboarding.pictures.restaurants'), amount: '95 / 150 €', share: 63 },
    { icon: Clothing.Outline, color: cool, name: t('DMM.onboarding.pictures.clothing'), amount: '20 / 80 €', share: 25 },
  ] as const;
  return (
    <Picture width={300} height={430}>
      <Phone at={[50, 14]} height={402}>
        <Words at={[100, 38]} size={13} isBold anchor="middle">
          {t('DMM.onboarding.pictures.budget')}
        </Words>
        <Ring
          at={[100, 118]}
          radius={54}
          thickness={13}
          parts={[
            { color: brand, share: 68 },
            { color: light, share: 32 },
          ]}
        />
        <Words at={[100, 121]} size={20} isBold anchor="middle">
          68%
        </Words>
        <Words at={[100, 135]} size={8} anchor="middle">
          425 / 630 €
        </Words>
        <SharesPanel y={258} rows={rows} />
      </Phone>
      <Panel at={[18, 200]} width={170} height={58} isRaised>
        <Words at={[16, 25]} size={11}>
          {t('DMM.onboarding.pictures.leftToSpend')}
        </Words>
        <Words at={[16, 44]} size={16} isBold color={brand}>
          205 €
        </Words>
      </Panel>
    </Picture>
  );
};
