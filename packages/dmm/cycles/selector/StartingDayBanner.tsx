import { Box, type ElementSizeKey, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Link } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { ArrowRight } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { selectCurrentPayday } from '../selectCurrentPayday.ts';

interface StartingDayBannerProps {
  onPressLink: () => void;
}

interface Look {
  labelAppearance: TypographyAppearance;
  dayAppearance: TypographyAppearance;
  link: { size: ElementSizeKey; icon: IconForm };
  space: 's6' | 's7';
  spaceAbove: 's2' | 's5';
  background: 'color_01.60' | 'color_01.70';
  radius: 'micro' | 'mini';
}

const StartingDayBannerCore = ({
  onPressLink,
  labelAppearance,
  dayAppearance,
  link,
  space,
  spaceAbove,
  background,
  radius,
}: StartingDayBannerProps & Look) => {
  const { t } = useTranslation();
  const startingDay = useSelector(selectCurrentPayday);
  const press = () => {
    DmmFirebaseActionEventsCreators.generalView.changeStartDayDrawer();
    onPressLink();
  };
  return (
    <Box
      styles={{ alignItems: 'center' }}
      sx={{ ph: 's6', pv: space, mh: space, mt: spaceAbove, mb: space, bg: background, br: radius, gap: 's4' }}
    >
      <ComposableTypography
        text={t('DMM.dashboard.generalView.cyclesDrawer.bannerLabel', { startingDay })}
        baseProps={{ appearance: labelAppearance }}
        tags={{ b: { appearance: dayAppearance } }}
      />
      <Box styles={{ flex: 1, justifyContent: 'flex-end' }}>
        <Link
          variant="light"
          appearance="primary"
          size={link.size}
          middleContent={t('DMM.dashboard.generalView.cyclesDrawer.bannerLink')}
          endContent={link.icon}
          onPress={press}
        />
      </Box>
    </Box>
  );
};

const StartingDayBannerTvq = (props: StartingDayBannerProps) => (
  <StartingDayBannerCore
    {...props}
    labelAppearance="body-100-02"
    dayAppearance="body-100-04"
    link={{ size: 'medium', icon: NavRight.Outline }}
    space="s7"
    spaceAbove="s5"
    background="color_01.70"
    radius="mini"
  />
);
const StartingDayBannerQx = (props: StartingDayBannerProps) => (
  <StartingDayBannerCore
    {...props}
    labelAppearance="microcopy-100-02"
    dayAppearance="microcopy-100-02"
    link={{ size: 'small', icon: ArrowRight.Outline }}
    space="s6"
    spaceAbove="s2"
    background="color_01.60"
    radius="micro"
  />
);

/** Tells on which day cycles start, and leads to where that can be changed. */
export const StartingDayBanner = withMultiApp({ tvq: StartingDayBannerTvq, qx: StartingDayBannerQx });
