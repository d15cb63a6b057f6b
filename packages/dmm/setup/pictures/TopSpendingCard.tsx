import { Home, Restaurant, Supermarket } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { G, Rect } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';
import { Badge } from './Badge.tsx';
import { CardPicture } from './CardPicture.tsx';
import { Words } from './Words.tsx';

const BARS = [
  { icon: Supermarket.Outline, color: aurelle.brand, share: 37 },
  { icon: Home.Outline, color: aurelle.warm, share: 29 },
  { icon: Restaurant.Outline, color: aurelle.cool, share: 17 },
] as const;

export const TopSpendingCard = () => (
  <CardPicture>
    <Words at={[16, 28]} size={11} isBold>
      {useTranslation().t('DMM.onboarding.pictures.topSpending')}
    </Words>
    {BARS.map(({ icon, color, share }, index) => (
      <G key={color} x={32 + index * 42}>
        <Badge at={[0, 136 - share * 2]} icon={icon} color={color} diameter={26} />
        <Rect x={-8} y={154 - share * 2} width={16} height={share * 2} rx={5} fill={color} />
        <Words at={[0, 170]} size={9} isBold anchor="middle">
          {`${share}%`}
        </Words>
      </G>
    ))}
  </CardPicture>
);
