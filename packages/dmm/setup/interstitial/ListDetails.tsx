import { Box } from '@component-factory/base';
import { ComposableTypography, ComposedElement } from '@component-factory/components';
import { Calculator, Lamp, Rules } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';

/** What comes until the dashboard is ready. */
export const ListDetails = () => {
  const { t } = useTranslation();
  const rows = [
    { source: Calculator.Outline, text: t('DMM.onboarding.interstitial.arrayOfItems.0.title') },
    { source: Lamp.Outline, text: t('DMM.onboarding.interstitial.arrayOfItems.1.title') },
    { source: Rules.Outline, text: t('DMM.onboarding.interstitial.arrayOfItems.2.title') },
  ];
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's7', mh: 's7' }}>
      {rows.map(({ source, text }) => (
        <Box key={text} styles={{ alignItems: 'center' }} sx={{ gap: 's6' }}>
          <ComposedElement size="medium" icon={{ source, svgProps: { fill: 'color_01.200' } }} />
          <Box styles={{ flexDirection: 'column', flex: 1 }}>
            <ComposableTypography text={text} baseProps={{ appearance: 'body-100-02' }} tags={{ b: { appearance: 'body-100-04' } }} />
          </Box>
        </Box>
      ))}
    </Box>
  );
};
