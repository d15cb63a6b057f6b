/*
 * Checks two rules of the search input theme: when a filled field shows the active border, and
 * that its start glyph is a stable reference between calls.
 */
import { SearchInputTheme } from './searchInput.ts';

const borderOf = (field: Parameters<typeof SearchInputTheme.searchInputParts>[0]) =>
  SearchInputTheme.searchInputParts(field).container.borderColor;

it('marks a filled field on a neutral surface alone', () => {
  const flags = { isFilled: true };
  expect(borderOf({ surface: 'neutral', flags })).toBe('color_01.400');
  expect(borderOf({ surface: 'light', flags })).toBe('transparent');
  expect(borderOf({ surface: 'dark', flags })).toBe('transparent');
});

// Uses toBe, so an equal but newly created element would fail.
it('keeps the same glyph from one drawing to the next', () => {
  const { startElement } = SearchInputTheme.searchInputParts({ flags: {} });
  expect(SearchInputTheme.searchInputParts({ flags: { isFocused: true } }).startElement).toBe(startElement);
});
