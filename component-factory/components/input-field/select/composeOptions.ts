import { Logger } from '@component-factory/base';
import { compact, isEqual } from 'es-toolkit';
import type { SelectOption } from './types.ts';

/** An option or a chosen one, as the caller holds it. */
export type SelectSource = string | number | boolean | Readonly<Record<string, unknown>>;

export type SelectExtractors<S extends SelectSource> = {
  /** An option for which it gives null is left out. */
  keyExtractor?: (option: S) => string | number | null;
  /** The text that is shown. */
  displayValueExtractor?: (option: S) => string;
  /** The text that is searched; else the one that is shown. */
  searchValueExtractor?: (option: S) => string;
};

const textOf = (option: SelectSource): string => {
  if (typeof option !== 'object') return String(option);
  if ('value' in option) {
    Logger.log('InputFieldSelect: Fallback value is being used for object option. Please prefer using the <displayValueExtractor> prop');
    return String(option.value);
  }
  Logger.log('InputFieldSelect: Provide at least a <value> prop but prefer using the <displayValueExtractor> prop to extract the value');
  return JSON.stringify(option);
};

const composeOption = <S extends SelectSource>(option: S, index: number, extractors: SelectExtractors<S>): SelectOption | undefined => {
  const { keyExtractor, displayValueExtractor, searchValueExtractor } = extractors;
  const key = keyExtractor?.(option);
  if (key === null) return undefined;
  const fallback = displayValueExtractor ? '' : textOf(option);
  return {
    key: String(key ?? '') || `${index}:${fallback}`,
    value: displayValueExtractor?.(option) || fallback,
    searchValue: searchValueExtractor?.(option),
    type: 'item',
    option: typeof option === 'object' ? { index, ...option } : { index },
  };
};

/** The rows of the options, and those of them that the caller has chosen. */
export const composeOptions = <S extends SelectSource>(
  options: readonly S[],
  selection: readonly S[],
  extractors: SelectExtractors<S>,
): { rows: SelectOption[]; chosen: SelectOption[] } => {
  const placeOf = (chosen: S) => options.findIndex((option) => isEqual(option, chosen));
  const chosen = compact(selection.map((option) => composeOption(option, placeOf(option), extractors)));
  const keys = new Set(chosen.map(({ key }) => key));
  const mark = (row?: SelectOption) => row && { ...row, selected: keys.has(row.key) };
  return { rows: compact(options.map((option, index) => mark(composeOption(option, index, extractors)))), chosen };
};
