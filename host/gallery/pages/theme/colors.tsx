/*
 * Draws the colours of the current theme in three parts: the global palette by family and shade,
 * the alias colours by name, and the text colours on top of each surface. The sections are built
 * from the theme's own objects, so an entry added there appears here without a change to this
 * page.
 */
import { View } from 'react-native';
import { themed, ThemeText, ThemeTitle } from '../../ThemeText.tsx';

/**
 * Starts at a width of 60 and grows to at most 100, so a row is shared out evenly before it wraps.
 */
const Swatch = ({ color, label }: { color: string; label: string }) => (
  <View style={{ flexGrow: 1, flexBasis: 60, maxWidth: 100 }}>
    <View style={{ height: 44, borderRadius: 8, backgroundColor: color }} />
    <ThemeText appearance="microcopy-25-02">{label}</ThemeText>
    <ThemeText appearance="microcopy-25-02">{color}</ThemeText>
  </View>
);

/**
 * On each surface the heading uses that surface's own colorToken. The list below it keeps tokens
 * whose value starts with '#' and whose name ends in '-light' for the surface called 'light', or
 * in '-dark' for every other surface. A token with neither ending is therefore left out of both
 * lists, though it can still serve as a heading.
 */
export const Page = themed(({ palette, typography, defaultProps }) => {
  return (
    <View>
      <ThemeTitle>Palette</ThemeTitle>
      {Object.entries(palette.global).map(([family, shades]) => (
        <View key={family} style={{ marginBottom: 12 }}>
          <ThemeText>{family}</ThemeText>
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
            {Object.entries(shades).map(([shade, color]) => (
              <Swatch key={shade} color={color} label={shade} />
            ))}
          </View>
        </View>
      ))}
      <ThemeTitle>Roles of this look</ThemeTitle>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
        {Object.entries(palette.alias).map(([name, color]) => (
          <View key={name} style={{ width: 150 }}>
            <View style={{ height: 44, borderRadius: 8, backgroundColor: color }} />
            <ThemeText appearance="microcopy-25-02">{name}</ThemeText>
          </View>
        ))}
      </View>
      <ThemeTitle>Text colours on the surfaces</ThemeTitle>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
        {Object.entries(defaultProps.colorPalette).map(([surface, { backgroundColor, colorToken }]) => (
          <View key={surface} style={{ padding: 16, borderRadius: 12, width: 260, backgroundColor }}>
            <ThemeText color={typography.colorTokens[colorToken]}>{`${surface}: ${colorToken}`}</ThemeText>
            {Object.entries(typography.colorTokens)
              .filter(([name, color]) => color.startsWith('#') && name.endsWith(surface === 'light' ? '-light' : '-dark'))
              .map(([name, color]) => (
                <ThemeText key={name} color={color}>
                  {name}
                </ThemeText>
              ))}
          </View>
        ))}
      </View>
    </View>
  );
});
