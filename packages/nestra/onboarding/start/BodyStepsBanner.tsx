import { Box, type SxColor, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Check } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { IconText, type IconTextProps } from './IconText.tsx';

interface ItemStepsBannerProps extends IconTextProps {
  title: { children: string; appearance: TypographyAppearance };
  subtitle: { children: string; appearance: TypographyAppearance };
}

const ItemStepsBanner = ({ title, subtitle, ...badge }: ItemStepsBannerProps) => (
  <Box styles={{ alignItems: 'flex-start' }} sx={{ gap: 's5', mb: 's6' }}>
    <IconText {...badge} />
    <Box styles={{ flex: 1, flexDirection: 'column' }}>
      <Typography {...title} />
      <Typography {...subtitle} sx={{ color: 'color_01.200' }} />
    </Box>
  </Box>
);

const useLook = createLook<{ title: TypographyAppearance; text: TypographyAppearance; color: SxColor }>({
  tvq: { title: 'body-100-04', text: 'microcopy-100-02', color: 'color_02.100' },
  qx: { title: 'body-200-02', text: 'body-100-01', color: 'color_01.500' },
});
const STEPS = [
  ['step1', { iconText: '1' }],
  ['step2', { iconText: '2' }],
  ['step3', { icon: Check.Fill }],
] as const;

/** The way to the first vault. */
export const BodyStepsBanner = () => {
  const { t } = useTranslation();
  const { title, text, color } = useLook();
  return STEPS.map(([step, badge]) => (
    <ItemStepsBanner
      key={step}
      {...badge}
      colorIcon={color}
      title={{ children: t(`nestra.onboarding.start.stepsBanner.steps.${step}.title`), appearance: title }}
      subtitle={{ children: t(`nestra.onboarding.start.stepsBanner.steps.${step}.text`), appearance: text }}
    />
  ));
};
