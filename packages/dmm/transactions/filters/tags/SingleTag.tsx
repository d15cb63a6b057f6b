import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectTagNameById } from '#state/tags/selectors.ts';

interface SingleTagProps {
  tagId: string;
  isSelected: boolean;
  handlePressTag: (tagId: string, name: string) => void;
}

const useLook = createLook({
  tvq: { color: 'color_01.80', selectedColor: 'color_01.400', textAppearance: 'body-75-03' },
  qx: { color: 'color_01.70', selectedColor: 'color_02.100', textAppearance: 'microcopy-100-06' },
} as const);

/** A tag to choose. */
export const SingleTag = ({ tagId, isSelected, handlePressTag }: SingleTagProps) => {
  const { color, selectedColor, textAppearance } = useLook();
  const name = useSelector((state: DmmRootState) => selectTagNameById(state, tagId)) ?? '';
  return (
    <Box
      onPress={() => handlePressTag(tagId, name)}
      accessibility={{ accessibilityRole: 'checkbox', accessibilityLabel: name, accessibilityState: { checked: isSelected } }}
      styles={{ minHeight: 44, alignItems: 'center', maxWidth: '100%' }}
    >
      <Box
        styles={{ borderRadius: 16, paddingVertical: 6, paddingHorizontal: 12, maxWidth: '100%' }}
        sx={{ bg: isSelected ? selectedColor : color }}
      >
        <Typography appearance={textAppearance} colorToken={isSelected ? 'primary-dark' : undefined} numberOfLines={1}>
          {name}
        </Typography>
      </Box>
    </Box>
  );
};
