import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import type { OperationProperty } from '#state/transactions/OperationProperty.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { ChangeCycleEntry } from './ChangeCycleEntry.tsx';
import { PropertyValue } from './PropertyValue.tsx';

interface OperationDynamicPropertiesItemProps {
  item: OperationProperty;
  /** Its place among all properties. */
  index: number;
  operationProperties: readonly OperationProperty[];
  /** The one that the property belongs to, if it is one's. */
  transaction?: DmmTransaction;
  showLastDivider?: boolean;
  hideDivider?: boolean;
}

interface Look {
  spacing: 's5' | 's6';
  label: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: { spacing: 's6', label: 'microcopy-100-02' },
  qx: { spacing: 's5', label: 'microcopy-100-01' },
});

const SHORT_TYPES: ReadonlySet<string> = new Set([DmmPropertyType.Date, DmmPropertyType.DateTime, DmmPropertyType.AccountDetail]);

/** One property of a transaction, an upcoming payment or a subscription. */
export const OperationDynamicPropertiesItem = (props: OperationDynamicPropertiesItemProps) => {
  const { item, index, operationProperties, transaction, showLastDivider = false, hideDivider = false } = props;
  const { spacing } = useDesignSystemTheme();
  const look = useLook();
  if (item.type === DmmPropertyType.TransactionsHistory) return null;

  const space = spacing[look.spacing];
  const isLast = index === operationProperties.length - 1;
  return (
    <DmmNavigationListItem
      width="100%"
      paddingTop={space}
      paddingBottom={space}
      divider={!hideDivider && (showLastDivider || !isLast)}
      middleContent={{
        content: (
          <Box styles={{ flexDirection: 'column', alignItems: 'flex-start', flex: 1 }} sx={{ gap: 's2' }}>
            {item.label !== '' && (
              <Typography appearance={look.label} colorToken="secondary-light">
                {item.label}
              </Typography>
            )}
            {isExclusionRunning(transaction) ? (
              <SkeletonLight width={SHORT_TYPES.has(item.type) ? 116 : 232} height={15} marginTop={4} borderRadius={8} />
            ) : (
              <PropertyValue item={item} isExcluded={transaction?.excludedFromAnalysis ?? false} />
            )}
          </Box>
        ),
      }}
      endContent={
        transaction && item.type === DmmPropertyType.TransactionCycle
          ? { content: <ChangeCycleEntry transaction={transaction} /> }
          : undefined
      }
    />
  );
};
