import { Home, Restaurant, Supermarket, Transport } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { aurelle } from '#components/animations/shapes.ts';
import { Badge } from './Badge.tsx';
import { Panel } from './Panel.tsx';
import { Phone } from './Phone.tsx';
import { Picture } from './Picture.tsx';
import { Ring } from './Ring.tsx';
import { SharesPanel } from './SharesPanel.tsx';
import { Words } from './Words.tsx';

const { brand, gold, warm, cool } = aurelle;
const VIOLET = '#8152CD';

/** The dashboard, with what was spent on each category. */
export const SpendingStory = () => {
  const { t } = useTranslation();
  const rows = [
    { icon: Home.Outline, color: VIOLET, name: t('DMM.onboarding.pictures.home'), amount: '612 €', share: 78 },
    { icon: Restaurant.Outline, color: warm, name: t('DMM.onboarding.pictures.restaurants'), amount: '318 €', share: 42 },
    { icon: Transport.Outline, color: cool, name: t('DMM.onboarding.pictures.transport'), amount: '146 €', share: 20 },
  ] as const;
  return (
    <Picture width={300} height={430}>
      <Phone at={[50, 14]} height={402}>
        <Words at={[14, 36]} size={13} isBold>
          {t('DMM.onboarding.pictures.month')}
        </Words>
        <Panel at={[12, 46]} width={84} height={42}>
          <Words at={[10, 16]} size={8}>
            {t('DMM.onboarding.pictures.received')}
          </Words>
          <Words at={[10, 32]} size={12} isBold>
            2.480 €
          </Words>
        </Panel>
        <Panel at={[104, 46]} width={84} height={42}>
          <Words at={[10, 16]} size={8}>
            {t('DMM.onboarding.pictures.spent')}
          </Words>
          <Words at={[10, 32]} size={12} isBold>
            1.698 €
          </Words>
        </Panel>
        <Ring
          at={[100, 144]}
          radius={34}
          thickness={22}
          parts={[
            { color: brand, share: 37 },
            { color: VIOLET, share: 29 },
            { color: warm, share: 17 },
            { color: cool, share: 10 },
            { color: gold, share: 7 },
          ]}
        />
        <SharesPanel y={260} rows={rows} />
      </Phone>
      <Panel at={[128, 212]} width={158} height={58} isRaised>
        <Badge at={[30, 29]} icon={Supermarket.Outline} color={brand} diameter={34} />
        <Words at={[56, 25]} size={11}>
          {t('DMM.onboarding.pictures.supermarket')}
        </Words>
        <Words at={[56, 43]} size={15} isBold>
          622 €
        </Words>
      </Panel>
    </Picture>
  );
};
