import type {
  ColorValue,
  CurrencyTextBlockVariant,
  FontWeightKey,
  ShadowName,
  TypographyAppearance,
  TypographyColorToken,
} from '@component-factory/base';
import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useDateSeparator, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { SkeletonLight } from '@vantor/core/widgets';
import { useSelector } from 'react-redux';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { RequestState } from '#constants/RequestState.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { CardItemTransactionIcon, type CardItemTransactionIconProps } from './CardItemTransactionIcon.tsx';
import { CARD_SLIDER_ITEM_HEIGHT, CARD_SLIDER_ITEM_WIDTH } from './cardSizes.ts';
import { CategoryLabel } from './CategoryLabel.tsx';
import { getCardCategory } from './getCardCategory.ts';

interface CardItemProps {
  transactionId?: string;
  /** Without it, the card can't be pressed. */
  onPress?: () => void;
}

interface BrandProps extends Omit<CardItemTransactionIconProps, 'transaction'> {
  iconColorExcluded: ColorValue;
  dateAppearance: TypographyAppearance;
  descriptionColorTokenExcluded?: TypographyColorToken;
  valueFontWeight: FontWeightKey;
  valueVariantExcluded?: CurrencyTextBlockVariant;
  shadow?: ShadowName;
}

/** How far the icon stands over the card's top edge. */
const ICON_TOP = -23;
const DESCRIPTION_WIDTH = 184;

/** The host has asked for tags on one transaction, which isn't there yet. */
const selectIsAwaited = ({ appState: { dmm } }: DmmRootState) =>
  Boolean(dmm.base.initialContext?.isToAddTags) && dmm.transactions.statusGetUserTransactionsById === RequestState.LOADING;

const Content = ({ transaction, ...look }: Omit<BrandProps, 'shadow'> & { transaction: DmmTransaction }) => {
  const { spacing } = useDesignSystemTheme();
  const { dateSeparator } = useDateSeparator();
  const { excludedFromAnalysis: isExcluded, description, amount, customerFacingDate } = transaction;
  const { categoryId, isPending } = getCardCategory(transaction);
  return (
    <>
      <Box styles={{ position: 'absolute', left: spacing.s7, top: ICON_TOP }}>
        <CardItemTransactionIcon {...look} transaction={transaction} iconColor={isExcluded ? look.iconColorExcluded : look.iconColor} />
      </Box>
      {categoryId !== UN_CATEGORIZED_ID && <CategoryLabel categoryId={categoryId} transactionExcluded={isExcluded && !isPending} />}
      <Typography appearance={look.dateAppearance} colorToken="secondary-light">
        {dateSeparator(customerFacingDate)}
      </Typography>
      <Box styles={{ justifyContent: 'space-between', alignItems: 'flex-end' }} sx={{ gap: 's4' }}>
        <Typography
          appearance="microcopy-100-03"
          colorToken={isExcluded ? look.descriptionColorTokenExcluded : undefined}
          numberOfLines={2}
          styles={{ maxWidth: DESCRIPTION_WIDTH, flexShrink: 1 }}
        >
          {description}
        </Typography>
        <CurrencyWithPrivacy
          floatValue={amount}
          size="xxSmall"
          signed
          privacyVariant="light"
          fontWeight={look.valueFontWeight}
          variant={isExcluded ? look.valueVariantExcluded : undefined}
        />
      </Box>
    </>
  );
};

const CardItemCore = ({ transactionId, onPress, shadow, ...look }: CardItemProps & BrandProps) => {
  const transaction = useSelector((state: DmmRootState) => selectSearchTransactionsById(state, transactionId));
  if (useSelector(selectIsAwaited)) {
    return <SkeletonLight width={CARD_SLIDER_ITEM_WIDTH} height={CARD_SLIDER_ITEM_HEIGHT} borderRadius={20} />;
  }
  return (
    <Box
      onPress={onPress}
      accessibility={onPress ? { accessibilityRole: 'button' } : { native: { accessible: true } }}
      styles={{ flexDirection: 'column', justifyContent: 'flex-end', width: CARD_SLIDER_ITEM_WIDTH, height: CARD_SLIDER_ITEM_HEIGHT }}
      sx={{ bg: 'color_01.50', br: 'xxxSmall', ph: 's7', pb: 's7', shadow }}
    >
      {transaction && <Content {...look} transaction={transaction} />}
    </Box>
  );
};

const CardItemTvq = (props: CardItemProps) => (
  <CardItemCore
    {...props}
    iconColor="color_01.400"
    iconColorPending="color_02.100"
    iconColorExcluded="color_01.100"
    backgroundColor="color_01.80"
    iconWidth={28}
    dateAppearance="microcopy-100-02"
    descriptionColorTokenExcluded="secondary-light"
    valueFontWeight="semiStrong"
    valueVariantExcluded="neutral"
  />
);
const CardItemQx = (props: CardItemProps) => (
  <CardItemCore
    {...props}
    iconColor="color_02.100"
    iconColorPending="color_02.100"
    iconColorExcluded="color_01.90"
    backgroundColor="color_01.50"
    iconWidth={28}
    showBorder
    dateAppearance="microcopy-100-01"
    valueFontWeight="extraStrong"
    shadow="shadow_02"
  />
);

/** The card of a transaction that is being edited. */
export const CardItem = withMultiApp({ tvq: CardItemTvq, qx: CardItemQx });
