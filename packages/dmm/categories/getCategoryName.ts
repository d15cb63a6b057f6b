import { ScreenHelper } from '@component-factory/base';
import { AvailableLanguages } from '@vantor/core/screen-kit';
import {
  CAFES_AND_PASTRY_SHOPS_ID,
  HAIRDRESSER_AND_BARBER_ID,
  HEALTHCARE_ID,
  LOANS_ID,
  RESTAURANTS_ID,
  TELECOM_ID,
  UTILITIES_ID,
} from '#constants/categoryIds.ts';
import { NARROW_SCREEN } from '#constants/limits.ts';
import type { CategoryDefinition } from '#state/categories/types.ts';
import { breakLongWords } from './breakLongWords.ts';

type Lengths = Readonly<Record<string, number>>;

/** How long the first line of a name can be. */
const FIRST_LINES: Readonly<Record<AvailableLanguages, Lengths>> = {
  pt: { [LOANS_ID]: 12, [HEALTHCARE_ID]: 8, [HAIRDRESSER_AND_BARBER_ID]: 13, [RESTAURANTS_ID]: 12, [UTILITIES_ID]: 10 },
  en: { [CAFES_AND_PASTRY_SHOPS_ID]: 10, [HAIRDRESSER_AND_BARBER_ID]: 12, [RESTAURANTS_ID]: 12, [UTILITIES_ID]: 9 },
};
const SHORT_TELECOM = 7;

/** At the last blank that leaves the first line no longer than that. */
const breakAtBlank = (name: string, firstLine: number): string => {
  const blank = name.length > firstLine ? name.lastIndexOf(' ', firstLine) : -1;
  return blank > 0 ? `${name.slice(0, blank)}\n${name.slice(blank + 1)}` : name;
};

/** The name of one of the bank's categories as a narrow column shows it. */
export const getCategoryName = (
  category: Pick<CategoryDefinition, 'id' | 'name'> | undefined,
  /** In which the texts are written. */
  language: string,
  /** Leaves room beside it. */
  shorten = false,
): string => {
  if (!category) return '';
  const { id, name } = category;
  const isPortuguese = language === AvailableLanguages.PT;
  if (id === TELECOM_ID) {
    if (!isPortuguese) return name.slice(0, SHORT_TELECOM);
    return shorten || ScreenHelper.clientWidth < NARROW_SCREEN ? `${name.slice(0, SHORT_TELECOM)}...` : breakLongWords(name);
  }
  const firstLine = FIRST_LINES[isPortuguese ? 'pt' : 'en'][id];
  return firstLine === undefined ? breakLongWords(name) : breakAtBlank(name, firstLine);
};
