/*
 * Draws one option as a pressable row: its text with the matches marked, heavier when chosen, then
 * the theme's check icon. A row without `onPress`, such as the one for an empty search, gets no
 * button role.
 */
import { Box, useThemeSelector } from '@component-factory/base';
import { TextHighlight } from './TextHighlight.tsx';
import type { SelectRow } from './types.ts';

/**
 * Gives nothing when the theme has no check icon; the text's weight then still shows the choice.
 */
const Check = () => {
  const Icon = useThemeSelector(({ inputSelect }) => inputSelect)?.assets.check;
  if (!Icon) return null;
  return (
    <Box sx={{ size: 'medium' }} styles={{ alignItems: 'center', justifyContent: 'center' }}>
      <Icon />
    </Box>
  );
};

/** The row of an option, unless the caller draws it. */
export const DefaultItem = ({ value, onPress, onPointerEnter, selected = false, highlighted = false, highlightIndices }: SelectRow) => (
  <Box
    onPress={onPress}
    onPointerEnter={onPointerEnter}
    accessibility={onPress && { accessibilityRole: 'button', accessibilityState: { selected } }}
    sx={{ pl: 'micro', radius: 'micro', minHeight: 'large', mr: 'nano', bg: highlighted ? 'color_01.80' : undefined }}
    styles={{ alignItems: 'center', flex: 1 }}
  >
    <TextHighlight highlightIndices={highlightIndices} fontWeight={selected ? 'extraStrong' : 'base'} styles={{ flex: 1 }}>
      {value}
    </TextHighlight>
    {selected && <Check />}
  </Box>
);
