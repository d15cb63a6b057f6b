import { ThemeProvider } from '@component-factory/base/theme/access';
import { useContrastRatio } from '@component-factory/base/theme/contrast';
import { renderHook } from '@testing-library/react-native';
import { compact } from 'es-toolkit';
import type { ReactNode } from 'react';
import { Solenne } from './Solenne.ts';
import { SolenneDark } from './SolenneDark.ts';

test('the looks differ in their shadow tokens, not in their box shadows', () => {
  expect(SolenneDark.boxShadows).toEqual(Solenne.boxShadows);
  expect(SolenneDark.shadows.tokens.shadow_08).toEqual(Solenne.shadows.tokens.shadow_08);
  expect(SolenneDark.shadows.tokens.shadow_01).not.toEqual(Solenne.shadows.tokens.shadow_01);
  expect(SolenneDark.components.accountList).toBe(Solenne.components.accountList);
  expect(SolenneDark.components.banner).not.toBe(Solenne.components.banner);
});

test('every text colour can be read on its surface', async () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider theme={Solenne} locale={{ default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } }}>
      {children}
    </ThemeProvider>
  );
  const { result } = await renderHook(() => useContrastRatio({ enabled: true }), { wrapper });
  const { light, dark, brand } = Solenne.defaultProps.colorPalette;
  const { colorTokens } = Solenne.typography;
  const surfaceOf = (name: string) => (name.endsWith('-light') ? light : name.endsWith('-dark') ? dark : undefined);
  const quiet = /disabled|secondary-04/;
  const pairs = Object.entries(colorTokens)
    .filter(([name]) => surfaceOf(name) && !quiet.test(name))
    .map(([name, color]) => ({ name, color, surface: surfaceOf(name)?.backgroundColor ?? '' }));
  pairs.push({ name: 'on the brand surface', color: colorTokens[brand.colorToken], surface: brand.backgroundColor });
  for (const { primary, secondary } of Object.values(Solenne.components.chip.variants))
    for (const chosen of compact([primary?.selected, secondary?.selected]))
      pairs.push({
        name: 'of a chosen chip',
        color: colorTokens[chosen.label.colorToken ?? 'primary-light'],
        surface: chosen.container.backgroundColor ?? '',
      });
  expect(pairs.filter(({ color, surface }) => (result.current(color, surface).ratio ?? 0) < 4.5)).toEqual([]);
});
