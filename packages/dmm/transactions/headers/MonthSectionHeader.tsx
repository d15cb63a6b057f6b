import { Box, Platform, useSafeAreaInsets } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Drawer, type DrawerHandle, useMonthShort } from '@vantor/core/screen-kit';
import { getUTCDate } from '@vantor/core/utilities';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { DrawerInfoContent } from '#components/info/DrawerInfoContent.tsx';
import { InfoIconTooltip } from '#components/info/InfoIconTooltip.tsx';
import { useCycleName } from '#cycles/useCycleName.ts';
import { FlashTransactionItemHeight } from '#state/transactions/FlashTransactionItem.ts';
import type { TransactionsMonth } from '#state/transactions/FlashTransactionItem.ts';

type MonthSectionHeaderProps = Pick<TransactionsMonth, 'cycleMonth' | 'cycleStartDate' | 'cycleEndDate' | 'cycleTotal'>;

const BOTTOM = 16;

/** Opens a cycle in a list: its month and, once it is known, its total. */
export const MonthSectionHeader = ({ cycleMonth = 0, cycleStartDate = '', cycleEndDate = '', cycleTotal }: MonthSectionHeaderProps) => {
  const { t } = useTranslation();
  const toName = useCycleName();
  const { toMonthShort } = useMonthShort();
  const insets = useSafeAreaInsets();
  const drawer = useRef<DrawerHandle>(null);
  const toDay = (date: string) => `${getUTCDate(date).getUTCDate()} ${toMonthShort(date)}`;

  const cycle = { cycleMonth, startDate: cycleStartDate };
  const text = 'DMM.transactionsSections.monthSectionDrawer';
  const title = `${t(`${text}.title`)} ${toName(cycle, true)}`;
  const dates = cycleStartDate && cycleEndDate && ` (${toDay(cycleStartDate)} - ${toDay(cycleEndDate)})`;
  return (
    <Box
      styles={{ minHeight: FlashTransactionItemHeight.MONTH, paddingHorizontal: 20, alignItems: 'center', justifyContent: 'space-between' }}
    >
      <Box styles={{ alignItems: 'center', flexShrink: 1, gap: 8 }}>
        <Typography appearance="body-200-04" accessibilityRole="header" sx={{ flexShrink: 1 }}>
          {toName(cycle)}
        </Typography>
        <InfoIconTooltip size="xxSmall" onInfoIconPress={() => drawer.current?.show()} />
      </Box>
      {cycleTotal !== undefined && (
        <CurrencyWithPrivacy floatValue={cycleTotal} size="xSmall" fontWeight="strong" signed privacyVariant="light" />
      )}
      <Drawer ref={drawer} bottomSafeArea={Platform.is('ios') ? insets.bottom : BOTTOM} dialog={{ label: title }}>
        <DrawerInfoContent title={title + dates} subTitle={t(`${text}.body`)} />
      </Drawer>
    </Box>
  );
};
