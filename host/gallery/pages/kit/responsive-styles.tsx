/*
 * Renders a box whose direction, padding and colours depend on the breakpoint, with a text that
 * names the current one. The text style takes two steps: useResponsiveProp picks an appearance,
 * and useTypography turns it, with a colour, into a style for React Native's own Text.
 */
import { Box, useBreakpoint, useResponsiveProp, useTypography } from '@component-factory/base';
import { Text } from 'react-native';

export const Page = () => {
  const screen = useBreakpoint();
  // Only mobile and desktop have an entry here, whereas the box below also sets base and tablet.
  // The const assertion keeps the appearance names as literals, so the result can be spread into
  // useTypography.
  const text = useResponsiveProp({
    type: 'responsive',
    '@mobile': { appearance: 'body-100-03' },
    '@desktop': { appearance: 'headline-300-03' },
  } as const);
  const style = useTypography({ ...text, color: 'color_01.400' });
  return (
    <Box
      testID="responsive"
      sx={{
        type: 'responsive',
        '@base': { flexDirection: 'column', gap: 's4', p: 's5', br: 'micro', bg: 'color_02.70' },
        '@tablet': { flexDirection: 'row', p: 's7' },
        '@desktop': { bg: 'color_01.70', shadow: 'shadow_04' },
      }}
    >
      <Text style={style}>{`This screen is a ${screen}.`}</Text>
      <Box sx={{ size: 'large', bg: 'color_02.100' }} />
      <Box sx={{ size: 'large', bg: 'color_02.200' }} />
      <Box sx={{ size: 'large', bg: 'color_02.300' }} />
    </Box>
  );
};
