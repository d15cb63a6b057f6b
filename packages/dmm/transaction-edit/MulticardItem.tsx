import { Box, type ColorValue, composeShadow, type ImageSource, pxToNumber, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, ComposedElement } from '@component-factory/components';
import { NavMoreH } from '@component-factory/icons/aurelle';
import { ChevronRight, MobileHorizontalDots } from '@component-factory/icons/solenne';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { useAssignCategoryContext } from '#assign-category/AssignCategoryContext.ts';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { writeCount } from '#transactions/selection/writeCount.ts';
import {
  CARD_SLIDER_ITEM_HEIGHT,
  CARD_SLIDER_ITEM_HEIGHT_QX,
  CARD_SLIDER_ITEM_WIDTH,
  CARD_SLIDER_ITEM_WIDTH_QX,
  CATEGORY_ICON_WIDTH,
  MARGIN_LEFT_CATEGORY_ICON,
} from './cardSizes.ts';

interface Look {
  /** Of the count; the bold one is that of the number. */
  text: Record<'baseAppearance' | 'boldAppearance', TypographyAppearance>;
  /** In points, as are the next two. */
  cardWidth: number;
  cardHeight: number;
  /** Moves the icon from the card's middle; a negative one lifts it. */
  gapTop: number;
  iconColor: ColorValue;
  iconBackgroundColor: ColorValue;
  iconColorLoading: ColorValue;
  iconBackgroundColorLoading: ColorValue;
  /** Where there is no category's. */
  multicardIconSource: ImageSource;
  rightIconSource: ImageSource;
}

interface MulticardItemProps extends Partial<Look> {
  nTransactionsSelected: number;
  /** That all the transactions have. */
  defaultCategoryId?: string;
  /** They are getting another category. */
  isLoading?: boolean;
  onPress?: () => void;
  /** In place of the category's icon. */
  topIcon?: ReactNode;
  /** Right of the icon. */
  categoryLabel?: ReactNode;
  /** In place of the arrow. */
  rightIcon?: ReactNode;
}

type CoreProps = MulticardItemProps & Look;

/** Room above the front card, where those behind it show. */
const STACK_HEIGHT = 24;
/** From here on the text takes two lines. */
const LONG_COUNT = 100;

/** The edge of a card that lies behind. */
const BackCard = ({ cardWidth, cardHeight, rotate, top, right }: CoreProps & { rotate: string; top: number; right: number }) => {
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  const shadow = { offsetX: 0, offsetY: 1, blurRadius: borderRadius.nano, color: colorPalette.color_01[400], opacity: 0.1, elevation: 4 };
  return (
    <Box
      styles={{ position: 'absolute', top, right, width: 0.9 * cardWidth, height: 0.4 * cardHeight }}
      style={{ transform: [{ rotate }] }}
      sx={{ bg: 'color_01.50', br: 'xxxSmall', shadow: composeShadow(shadow) }}
    />
  );
};

/** The category that is being applied, else the one that the transactions share. */
const CategoryIcon = ({ defaultCategoryId = '', isLoading = false, multicardIconSource, ...look }: CoreProps) => {
  const { spacing } = useDesignSystemTheme();
  const applied = useAssignCategoryContext(({ selectedCategoryId }) => selectedCategoryId);
  const categoryId = (isLoading && applied) || defaultCategoryId;
  const isKnown = useSelector((state: DmmRootState) => Boolean(selectCategoryName(state, categoryId)));
  return (
    <RoundIconWithLoading
      categoryId={categoryId}
      iconSource={isKnown ? undefined : multicardIconSource}
      defaultIconColor={look.iconColor}
      defaultBackgroundColor={look.iconBackgroundColor}
      loadingIconColor={look.iconColorLoading}
      loadingBackgroundColor={look.iconBackgroundColorLoading}
      iconSize={32}
      roundIconSize="large"
      isColoredLoader
      isLoading={isLoading}
      loaderLeftSpacing={pxToNumber(spacing.sN1)}
      loaderMargin={20}
    />
  );
};

const Count = ({ nTransactionsSelected: count, text }: CoreProps) => {
  const { t } = useTranslation();
  const nrOfTransactions = writeCount(count);
  return (
    <ComposableTypography
      textAlign="start"
      baseProps={{ appearance: text.baseAppearance }}
      tags={{ b: { appearance: text.boldAppearance } }}
      text={
        count === 1
          ? t('DMM.categorization.multicategorization.nrOfTransaction')
          : t('DMM.categorization.multicategorization.nrOfTransactions', { nrOfTransactions, linebreak: count < LONG_COUNT ? '' : '\n' })
      }
    />
  );
};

const MulticardItemCore = (props: CoreProps) => {
  const { cardWidth, cardHeight, gapTop, onPress, topIcon, categoryLabel, rightIcon } = props;
  const { borderRadius, colorPalette, spacing } = useDesignSystemTheme();
  const blurRadius = borderRadius.nano + 5;
  const shadow = { offsetX: 0, offsetY: 4, blurRadius, color: colorPalette.color_01[400], opacity: 0.1, elevation: 8 };
  const labelLeft = CATEGORY_ICON_WIDTH + MARGIN_LEFT_CATEGORY_ICON + pxToNumber(spacing.s6);
  return (
    <Box styles={{ width: cardWidth, height: cardHeight + STACK_HEIGHT, alignItems: 'flex-end' }}>
      <BackCard {...props} rotate="-4deg" top={14} right={20} />
      <BackCard {...props} rotate="-2deg" top={18} right={8} />
      <Box
        onPress={onPress}
        accessibility={onPress && { accessibilityRole: 'button' }}
        styles={{ width: cardWidth, height: cardHeight }}
        sx={{ bg: 'color_01.50', br: 'xxxSmall', shadow: composeShadow(shadow) }}
      >
        <Box styles={{ position: 'absolute', left: spacing.s6, top: gapTop, height: cardHeight, alignItems: 'center' }}>
          {topIcon ?? <CategoryIcon {...props} />}
        </Box>
        {categoryLabel && <Box styles={{ position: 'absolute', left: labelLeft }}>{categoryLabel}</Box>}
        <Box styles={{ position: 'absolute', left: spacing.s7, top: 0.5 * cardHeight - 8 }}>
          <Count {...props} />
        </Box>
        <Box styles={{ position: 'absolute', right: spacing.s6, top: 0.5 * cardHeight - 12 }}>
          {rightIcon ?? <ComposedElement size="xSmall" icon={{ source: props.rightIconSource }} fill="black" />}
        </Box>
      </Box>
    </Box>
  );
};

const MulticardItemTvq = (props: MulticardItemProps) => (
  <MulticardItemCore
    text={{ baseAppearance: 'body-75-06', boldAppearance: 'body-75-08' }}
    cardWidth={CARD_SLIDER_ITEM_WIDTH}
    cardHeight={CARD_SLIDER_ITEM_HEIGHT}
    iconBackgroundColor="color_01.80"
    iconBackgroundColorLoading="color_01.80"
    iconColor="color_01.500"
    iconColorLoading="color_02.100"
    rightIconSource={ChevronRight.Outline}
    multicardIconSource={NavMoreH.Fill}
    gapTop={-70}
    {...props}
  />
);
const MulticardItemQx = (props: MulticardItemProps) => (
  <MulticardItemCore
    text={{ baseAppearance: 'microcopy-100-03', boldAppearance: 'microcopy-100-03' }}
    cardWidth={CARD_SLIDER_ITEM_WIDTH_QX}
    cardHeight={CARD_SLIDER_ITEM_HEIGHT_QX}
    iconBackgroundColor="color_01.70"
    iconBackgroundColorLoading="color_01.70"
    iconColor="color_01.500"
    iconColorLoading="color_02.100"
    rightIconSource={ChevronRight.Fill}
    multicardIconSource={MobileHorizontalDots.Outline}
    gapTop={-50}
    {...props}
  />
);

/** The card that stands for several transactions. */
export const MulticardItem = withMultiApp({ tvq: MulticardItemTvq, qx: MulticardItemQx });
