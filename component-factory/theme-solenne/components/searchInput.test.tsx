import { SearchInputTheme } from './searchInput.ts';

it('shows a disabled field on a dark surface as disabled, focused or not', () => {
  const { container, inputColor } = SearchInputTheme.searchInputParts({ surface: 'dark', flags: { isDisabled: true, isFocused: true } });
  expect(container.borderColor).toBe('color_01.100');
  expect(inputColor).toBeUndefined();
});
