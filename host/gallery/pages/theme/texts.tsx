/*
 * Prints a sample line in each typography appearance of the theme, next to its name, font size and
 * weight.
 */
import type { TypographyAppearance } from '@component-factory/base';
import { View } from 'react-native';
import { themed, ThemeText } from '../../ThemeText.tsx';

export const Page = themed(({ typography }) => {
  // Object.entries types its keys as plain strings; the cast restores the union that the
  // appearance prop expects.
  const entries = Object.entries(typography.appearances) as [TypographyAppearance, (typeof typography.appearances)[TypographyAppearance]][];
  return (
    <View style={{ gap: 10 }}>
      {entries.map(([name, { fontSize, fontWeight }]) => (
        <View key={name} style={{ flexDirection: 'row', alignItems: 'center' }}>
          <ThemeText appearance="microcopy-75-02" style={{ width: 220 }}>{`${name}  ${fontSize} ${fontWeight}`}</ThemeText>
          <ThemeText appearance={name}>As suas contas: 1.234,56 €</ThemeText>
        </View>
      ))}
    </View>
  );
});
