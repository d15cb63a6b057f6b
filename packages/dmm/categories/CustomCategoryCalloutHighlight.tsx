import { Box, type ColorValue, type ElementSizeKey, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import type { PersonalizedCategory } from '#state/categories/types.ts';

interface CustomCategoryCalloutHighlightProps {
  category?: PersonalizedCategory;
  iconColor: ColorValue;
  roundIconSize: ElementSizeKey;
  backgroundColor: ColorValue;
  textAppearance: TypographyAppearance;
}

/** The copy of a category's cell that lies over what is dimmed. */
export const CustomCategoryCalloutHighlight = (props: CustomCategoryCalloutHighlightProps) => {
  const { category, iconColor, roundIconSize, backgroundColor, textAppearance } = props;
  if (!category) return null;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4' }}>
      <RoundIcon size={roundIconSize} color={backgroundColor} icon={{ source: category.iconBase64, svgProps: { fill: iconColor } }} />
      <Typography appearance={textAppearance} lineHeight="mediumTight" textAlign="center" colorToken="primary-dark">
        {category.name}
      </Typography>
    </Box>
  );
};
