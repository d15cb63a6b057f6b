import { Box, type ElementSizeKey, type TypographyAppearance, type ColorValue } from '@component-factory/base';
import { Card, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { CurrencyWithPrivacy } from '#components/amounts/CurrencyWithPrivacy.tsx';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { OTHERS_ID } from '#constants/categoryIds.ts';
import type { ChartCategory } from './toChartCategories.ts';
import { useOpenCategory } from './useOpenCategory.ts';

export const CARD = { width: 136, height: 128 } as const;
/** A long word goes on into the card's margin, rather than be cut. */
const NAME = { minHeight: 40, alignItems: 'center', mr: 'sN5' } as const;

interface CategoryCardProps {
  category: ChartCategory;
  /** What a press on the card of the gathered categories does. */
  onExpandOthers: () => void;
}

type CoreProps = CategoryCardProps & {
  titleAppearance: TypographyAppearance;
  roundIconSize: ElementSizeKey;
  otherCategoriesIconSize: ElementSizeKey;
  borderColor: ColorValue;
};

const CategoryCardCore = ({
  category: { id, label, spentAmount, color, icon },
  onExpandOthers,
  titleAppearance,
  roundIconSize,
  otherCategoriesIconSize,
  borderColor,
}: CoreProps) => {
  const { openCategory, canOpenCategory } = useOpenCategory();
  const isOthers = id === OTHERS_ID;
  const open = canOpenCategory(id) ? () => openCategory(id) : undefined;
  return (
    <Card.Base
      {...CARD}
      appearance="primary"
      radius="xxxSmall"
      borderStyle="solid"
      borderColor={borderColor}
      elevation={0}
      flexDirection="column"
      justifyContent="space-between"
      spacing={{ pt: 's4', pb: 's6', ph: 's6' }}
      onPress={isOthers ? onExpandOthers : open}
    >
      <Box styles={{ width: 64, height: 36, alignItems: 'center' }} sx={{ gap: 's2' }}>
        {!isOthers && <Box styles={{ width: 8, height: 12, borderRadius: 4 }} sx={{ bg: color }} />}
        <RoundIcon
          size={isOthers ? otherCategoriesIconSize : roundIconSize}
          color={isOthers ? 'color_01.80' : 'color_01.50'}
          icon={{ source: icon, svgProps: { fill: 'color_01.500' } }}
        />
      </Box>
      <Box sx={NAME}>
        <Typography appearance={titleAppearance} numberOfLines={/\s/.test(label.trim()) ? 2 : 1} styles={{ flexShrink: 1 }}>
          {label}
        </Typography>
      </Box>
      <CurrencyWithPrivacy size="xxSmall" privacyVariant="light" floatValue={spentAmount} />
    </Card.Base>
  );
};

const useLook = createLook({
  tvq: { titleAppearance: 'body-75-02', roundIconSize: 'small', otherCategoriesIconSize: 'small', borderColor: 'color_01.80' },
  qx: { titleAppearance: 'microcopy-100-01', roundIconSize: 'medium', otherCategoriesIconSize: 'xSmall', borderColor: 'color_01.70' },
} as const);

/** A category with what it comes to in the selected cycle. */
export const CategoryCard = (props: CategoryCardProps) => <CategoryCardCore {...props} {...useLook()} />;
