import { Box, type ColorToken, Platform, pxToNumber, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook, Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { type ReactNode, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Amount } from '#components/amounts/Amount.tsx';
import { DrawerInfoContent } from '#components/info/DrawerInfoContent.tsx';
import { InfoIconTooltip } from '#components/info/InfoIconTooltip.tsx';
import { getPerformance } from '#state/base/selectors.ts';

interface Look {
  label: TypographyAppearance;
  /** Of the square that stands for the average. */
  border: { color: ColorToken; width: number };
}

const useLook = createLook<Look>({
  tvq: { label: 'body-100-02', border: { color: 'color_08.80', width: 3 } },
  qx: { label: 'body-100-01', border: { color: 'color_03.200', width: 2 } },
});

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.performance.detail';
const MARK = { w: 12, h: 12, br: 'pico' } as const;

interface RowProps {
  mark: ReactNode;
  label: string;
  info?: ReactNode;
  amount: number;
}

const Row = ({ mark, label, info, amount }: RowProps) => (
  <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }} sx={{ gap: 's4' }}>
    <Box styles={{ alignItems: 'center', flexShrink: 1 }} sx={{ gap: 's4' }}>
      {mark}
      <Typography appearance={useLook().label} colorToken="primary-light" styles={{ flexShrink: 1 }}>
        {label}
      </Typography>
      {info}
    </Box>
    <Amount
      amount={amount}
      tvq={{ size: 'xxSmall', fontWeight: 'semiStrong', signed: amount < 0 }}
      qx={{ appearance: 'body-100-05', colorToken: 'primary-light', currency: 'microcopy-75-02' }}
    />
  </Box>
);

const AverageInfo = () => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const drawer = useRef<DrawerHandle>(null);
  const open = () => {
    DmmFirebaseActionEventsCreators.widgetPerformance.tooltip();
    drawer.current?.show();
  };
  const title = t(`${TEXTS}.tooltip.title`);
  return (
    <>
      <InfoIconTooltip onInfoIconPress={open} />
      <Drawer ref={drawer} bottomSafeArea={pxToNumber(Platform.is('ios') ? spacing.s4 : spacing.s9)} dialog={{ label: title }}>
        <DrawerInfoContent title={title} subTitle={t(`${TEXTS}.tooltip.subtitle`)} />
      </Drawer>
    </>
  );
};

/** What the chart's curves come to today. */
export const PerformanceDetailGraphInfo = () => {
  const { t } = useTranslation();
  const { border } = useLook();
  const { cumulativeSpentAmount, cumulativeAverageAmount } = useSelector(getPerformance).performance;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's7' }}>
      <Row
        mark={<Box sx={{ ...MARK, bg: 'color_02.100' }} />}
        label={t(`${TEXTS}.description.spentAmount`)}
        amount={cumulativeSpentAmount}
      />
      <Row
        mark={<Box sx={{ ...MARK, borderWidth: border.width, borderColor: border.color }} />}
        label={t(`${TEXTS}.description.averageAmount`)}
        info={<AverageInfo />}
        amount={cumulativeAverageAmount}
      />
    </Box>
  );
};
