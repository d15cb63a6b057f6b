import { Box, type ElementSizeKey, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import type { FlashTransactionItem } from '#state/transactions/FlashTransactionItem.ts';
import { TransactionIcon } from './TransactionIcon.tsx';

export interface TransactionElementLightProps {
  item: Extract<FlashTransactionItem, { type: 'TRANSACTION' }>;
  middleContent: { title?: string; description?: string };
  /** The amount. */
  endContent?: { title: number };
}

interface BrandProps {
  middleContentAppearance: TypographyAppearance;
  iconSize: ElementSizeKey;
  minHeight: number;
}

const TransactionElementLightCore = ({ item, middleContent, endContent, ...look }: TransactionElementLightProps & BrandProps) => {
  const { data: transaction, isFirst, isLast } = item;
  const isExcluded = transaction.excludedFromAnalysis;
  const { title, description } = middleContent;
  const { spacing } = useDesignSystemTheme();
  const [top, bottom] = [isFirst, isLast].map((isAtEdge) => (isAtEdge ? spacing.s4 : 0));
  return (
    <Box
      sx={{ bg: 'color_01.50', ph: 's7' }}
      styles={{
        width: '100%',
        minHeight: look.minHeight,
        alignItems: 'center',
        gap: 12,
        paddingVertical: 8,
        borderTopLeftRadius: top,
        borderTopRightRadius: top,
        borderBottomLeftRadius: bottom,
        borderBottomRightRadius: bottom,
      }}
      accessibility={{ native: { accessible: true } }}
    >
      <Box styles={{ width: spacing.s10, justifyContent: 'center' }}>
        <TransactionIcon item={transaction} iconSize={look.iconSize} />
      </Box>
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <Typography
          appearance="microcopy-100-03"
          textCase="upper"
          colorToken={isExcluded ? 'secondary-light' : 'primary-light'}
          numberOfLines={2}
        >
          {title}
        </Typography>
        {Boolean(description) && (
          <Typography appearance={look.middleContentAppearance} colorToken="secondary-light" numberOfLines={2}>
            {description}
          </Typography>
        )}
      </Box>
      {endContent && (
        <CurrencyWithPrivacy
          floatValue={endContent.title}
          size="xxSmall"
          signed
          variant={isExcluded ? 'neutral' : 'light'}
          privacyVariant="light"
        />
      )}
    </Box>
  );
};

const TransactionElementLightTvq = (props: TransactionElementLightProps) => (
  <TransactionElementLightCore {...props} middleContentAppearance="microcopy-50-01" iconSize="large" minHeight={81} />
);
const TransactionElementLightQx = (props: TransactionElementLightProps) => (
  <TransactionElementLightCore {...props} middleContentAppearance="microcopy-100-01" iconSize="medium" minHeight={64} />
);

/** What a transaction was, for what and how much. */
export const TransactionElementLight = withMultiApp({
  tvq: TransactionElementLightTvq,
  qx: TransactionElementLightQx,
  displayName: 'TransactionElementLight',
});
