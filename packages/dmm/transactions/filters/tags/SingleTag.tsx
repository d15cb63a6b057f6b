import { Box, type ColorToken, type TypographyAppearance } from '@component-factory/base';
import { Typography, type TypographyProps } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectTagNameById } from '#state/tags/selectors.ts';

interface SingleTagProps {
  tagId: string;
  isSelected: boolean;
  handlePressTag: (tagId: string, name: string) => void;
}

interface BrandProps {
  backgroundColor: ColorToken;
  textAppearance: TypographyAppearance;
  textColor?: TypographyProps['colorToken'];
}

const SingleTagCore = ({ tagId, isSelected, handlePressTag, backgroundColor, textAppearance, textColor }: SingleTagProps & BrandProps) => {
  const name = useSelector((state: DmmRootState) => selectTagNameById(state, tagId)) ?? '';
  return (
    <Box
      onPress={() => handlePressTag(tagId, name)}
      accessibility={{ accessibilityRole: 'checkbox', accessibilityLabel: name, accessibilityState: { checked: isSelected } }}
      styles={{ minHeight: 44, alignItems: 'center', maxWidth: '100%' }}
    >
      <Box styles={{ borderRadius: 16, paddingVertical: 6, paddingHorizontal: 12, maxWidth: '100%' }} sx={{ bg: backgroundColor }}>
        <Typography appearance={textAppearance} colorToken={textColor} numberOfLines={1}>
          {name}
        </Typography>
      </Box>
    </Box>
  );
};

const SingleTagTvq = (props: SingleTagProps) => (
  <SingleTagCore
    {...props}
    backgroundColor={props.isSelected ? 'color_01.400' : 'color_01.80'}
    textAppearance="body-75-03"
    textColor={props.isSelected ? 'primary-dark' : undefined}
  />
);
const SingleTagQx = (props: SingleTagProps) => (
  <SingleTagCore
    {...props}
    backgroundColor={props.isSelected ? 'color_02.100' : 'color_01.70'}
    textAppearance="microcopy-100-06"
    textColor={props.isSelected ? 'primary-dark' : undefined}
  />
);

/** A tag to choose. */
export const SingleTag = withMultiApp({ tvq: SingleTagTvq, qx: SingleTagQx });
