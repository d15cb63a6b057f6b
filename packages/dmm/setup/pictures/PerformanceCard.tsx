import { ChartLine } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { Circle, Path } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';
import { Badge } from './Badge.tsx';
import { CardPicture } from './CardPicture.tsx';
import { Words } from './Words.tsx';

const { brand, cool } = aurelle;

export const PerformanceCard = () => {
  const { t } = useTranslation();
  return (
    <CardPicture>
      <Badge at={[128, 12]} icon={ChartLine.Outline} color={brand} diameter={40} />
      <Words at={[48, 56]} size={10}>
        {t('DMM.onboarding.pictures.thisMonth')}
      </Words>
      <Words at={[48, 76]} size={14} isBold>
        {t('DMM.onboarding.pictures.lessThanUsual')}
      </Words>
      <Path d="M48 156C66 150 70 122 90 118S116 102 134 96" fill="none" stroke={cool} strokeWidth={2} strokeDasharray={[4, 4]} />
      <Path d="M48 162C64 160 68 142 84 138S100 128 112 126V172H48Z" fill={brand} fillOpacity={0.1} />
      <Path d="M48 162C64 160 68 142 84 138S100 128 112 126" fill="none" stroke={brand} strokeWidth={3} strokeLinecap="round" />
      <Circle cx={112} cy={126} r={5} fill={brand} stroke="#FFFFFF" strokeWidth={2} />
    </CardPicture>
  );
};
