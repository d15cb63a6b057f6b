import { Box, pxToNumber } from '@component-factory/base';
import { FlashList, type FlashListProps, type ListRenderItemInfo } from '@shopify/flash-list';
import { useDateSeparator, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { isSameDate } from '@vantor/core/utilities';
import { type ReactNode, useMemo } from 'react';
import { NO_DAY, useGeneralViewDetailsContext } from '#general-view/GeneralViewDetailsContext.tsx';
import type { UpcomingPayment } from '#state/payments/types.ts';
import { CalloutForecastElement } from '../rows/CalloutForecastElement.tsx';
import { UpcomingPaymentElement } from '../rows/UpcomingPaymentElement.tsx';
import { UpcomingPaymentsListItemSeparator } from '../rows/UpcomingPaymentsListItemSeparator.tsx';
import { getPaymentsSectionsByDate } from './getPaymentsSectionsByDate.ts';
import { UpcomingPaymentsDisclaimer } from './UpcomingPaymentsDisclaimer.tsx';
import { UpcomingPaymentsListEmptyState } from './UpcomingPaymentsListEmptyState.tsx';
import { UpcomingPaymentsListSectionTitle } from './UpcomingPaymentsListSectionTitle.tsx';

type Item = string | UpcomingPayment;

interface UpcomingPaymentsSectionListProps extends Pick<FlashListProps<Item>, 'onScroll'> {
  upcomingPaymentCollection: readonly UpcomingPayment[];
  /** Scrolls with the rows. */
  headerComponent: ReactNode;
}

const INSETS = { right: 1 };
/** The header stays where it is when other rows come. */
const STAY_PUT = { disabled: true };

const keyOf = (item: Item) => (typeof item === 'string' ? item : `${item.accountId}${item.paymentId}`);
const typeOf = (item: Item) => (typeof item === 'string' ? 'sectionHeader' : 'row');

const drawItem = ({ item }: ListRenderItemInfo<Item>) => {
  if (typeof item === 'string') return <UpcomingPaymentsListSectionTitle item={item} />;
  return (
    <Box styles={{ width: '100%' }} sx={{ ph: 's4' }}>
      {item.isForecast ? (
        // The list gives its rows to other payments, and an open menu belongs to one.
        <CalloutForecastElement key={keyOf(item)} item={item} />
      ) : (
        <UpcomingPaymentElement item={item} />
      )}
    </Box>
  );
};

/** A period's payments, day by day, or those of the chosen day. */
export const UpcomingPaymentsSectionList = ({ upcomingPaymentCollection, headerComponent, onScroll }: UpcomingPaymentsSectionListProps) => {
  const { spacing } = useDesignSystemTheme();
  const { dateSeparator } = useDateSeparator();
  const { daySelected } = useGeneralViewDetailsContext();
  const hasDaySelected = daySelected !== NO_DAY;
  const data = useMemo(() => {
    const shown = hasDaySelected
      ? upcomingPaymentCollection.filter(({ dueDate }) => isSameDate(dueDate, daySelected))
      : upcomingPaymentCollection;
    return getPaymentsSectionsByDate(shown, dateSeparator);
  }, [upcomingPaymentCollection, hasDaySelected, daySelected, dateSeparator]);
  return (
    <FlashList
      data={data}
      renderItem={drawItem}
      keyExtractor={keyOf}
      getItemType={typeOf}
      ItemSeparatorComponent={UpcomingPaymentsListItemSeparator}
      ListHeaderComponent={<>{headerComponent}</>}
      ListEmptyComponent={<UpcomingPaymentsListEmptyState hasDaySelected={hasDaySelected} />}
      ListFooterComponent={UpcomingPaymentsDisclaimer}
      maintainVisibleContentPosition={STAY_PUT}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      scrollIndicatorInsets={INSETS}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={{ paddingBottom: pxToNumber(spacing.s7) }}
    />
  );
};
