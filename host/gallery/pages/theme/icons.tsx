/*
 * Shows the icon set that belongs to the current theme, each icon with its name and in the
 * versions it has. The theme name chooses the set, and the dark flag chooses the tint.
 */
import { type IconComponent, useThemeName } from '@component-factory/base';
import type { ColorToken } from '@component-factory/base/theme';
import { AurelleIconSet, SolenneIconSet } from '@component-factory/icons';
import { View } from 'react-native';
import { ThemeText } from '../../ThemeText.tsx';
import { useIsDark } from '../../useIsDark.ts';

/**
 * Each drawing depends on its own flag in Versions, so a glyph can show one or both.
 */
const Glyph = ({ name, glyph: { Fill, Outline, Versions }, color }: { name: string; glyph: IconComponent; color: ColorToken }) => (
  <View style={{ width: 124, alignItems: 'center', gap: 4 }}>
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {Versions.fill && <Fill size={32} fill={color} />}
      {Versions.outline && <Outline size={32} fill={color} />}
    </View>
    <ThemeText appearance="microcopy-25-02" style={{ textAlign: 'center' }}>
      {name}
    </ThemeText>
  </View>
);

export const Page = () => {
  // The fallback keeps startsWith below from being called on undefined.
  const theme = useThemeName() ?? 'Aurelle';
  const isDark = useIsDark();
  // A prefix test: names that merely begin with 'Aurelle' get that set too, and all others get the
  // Solenne one.
  const glyphs: Record<string, IconComponent> = theme.startsWith('Aurelle') ? AurelleIconSet : SolenneIconSet;
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, columnGap: 8 }}>
      {Object.entries(glyphs).map(([name, glyph]) => (
        <Glyph key={name} name={name} glyph={glyph} color={isDark ? 'color_01.50' : 'color_01.400'} />
      ))}
    </View>
  );
};
