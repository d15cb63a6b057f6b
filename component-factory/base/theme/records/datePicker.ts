/*
 * Builds the date picker's theme around the two icons it is given; the card's padding, corner,
 * shadow and background are fixed tokens shared by every caller.
 */
import type { SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';

type EndElementIcons = Record<'selectorIcon' | 'calendarIcon', IconForm>;
export type DatePickerRecord = { components: { inputFieldEndElement: EndElementIcons; card: { sx: SxRecord } } };

export const datePickerTheme = (inputFieldEndElement: EndElementIcons): DatePickerRecord => ({
  components: {
    inputFieldEndElement,
    card: { sx: { px: 's6', py: 's6', paddingBottom: 's6', br: 'xxxSmall', shadow: 'shadow_01', bg: 'color_01.50' } },
  },
});
