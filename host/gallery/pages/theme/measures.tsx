/*
 * Makes the theme's measures visible: spacing as squares, radii as rounded corners, element sizes
 * as nested boxes, then shadows and gradients. All values come from the theme passed in by themed,
 * and each sample carries its name, in the first three sections with its measure. Two colours
 * picked at the start serve the samples, one behind the shadows and one as the fill or border
 * elsewhere.
 */
import { View } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import { themed, ThemeText, ThemeTitle } from '../../ThemeText.tsx';

/**
 * The const assertion keeps 'row' and 'wrap' as literal types; widened to string they would not
 * fit a View's style. Aligning to the end lines up the captions under samples of different
 * heights.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 20 } as const;

/**
 * Spacing lengths are strings, so parseInt takes the leading number: '16px' would give 16. Names
 * starting with 'sN' are skipped, and only the first twelve radii are drawn, each on the top left
 * corner alone. The two shadow sets differ in shape, since an entry may be the shadow string
 * itself or an object holding it in boxShadow.
 */
export const Page = themed(({ spacing, borderRadius, elementSize, boxShadows, shadows, gradient, colorPalette, friendlyName }) => {
  // Shade 400 is used for theme names ending in 'Dark' and 50 for the rest.
  const surface = colorPalette.color_01[friendlyName.endsWith('Dark') ? 400 : 50];
  const accent = colorPalette.color_02[100];
  return (
    <View>
      <ThemeTitle>Spacing</ThemeTitle>
      <View style={row}>
        {Object.entries(spacing)
          .filter(([name]) => !name.startsWith('sN'))
          .map(([name, length]) => (
            <View key={name}>
              <View style={{ width: Number.parseInt(length, 10), height: Number.parseInt(length, 10), backgroundColor: accent }} />
              <ThemeText>{`${name} ${length}`}</ThemeText>
            </View>
          ))}
      </View>
      <ThemeTitle>Corners</ThemeTitle>
      <View style={row}>
        {Object.entries(borderRadius)
          .slice(0, 12)
          .map(([name, radius]) => (
            <View key={name}>
              <View style={{ width: 72, height: 72, borderTopLeftRadius: radius, backgroundColor: accent }} />
              <ThemeText>{`${name} ${radius}`}</ThemeText>
            </View>
          ))}
      </View>
      <ThemeTitle>Element sizes</ThemeTitle>
      <View style={row}>
        {Object.entries(elementSize).map(([name, size]) => (
          <View key={name}>
            <View
              style={{
                width: size.container,
                height: size.container,
                borderRadius: size.borderRadius,
                borderWidth: size.borderWidth,
                borderColor: accent,
                alignItems: 'center',
                justifyContent: 'center',
              }}
            >
              <View style={{ width: size.content, height: size.content, backgroundColor: accent, opacity: 0.3 }} />
            </View>
            <ThemeText>{`${name} ${size.container}`}</ThemeText>
          </View>
        ))}
      </View>
      <ThemeTitle>Shadows</ThemeTitle>
      {[boxShadows, shadows.tokens].map((set, i) => (
        <View key={i === 0 ? 'box' : 'token'} style={[row, { marginBottom: 32 }]}>
          {Object.entries(set).map(([name, shadow]) => (
            <View
              key={name}
              style={{
                width: 110,
                height: 72,
                padding: 8,
                borderRadius: 12,
                backgroundColor: surface,
                boxShadow: typeof shadow === 'string' ? shadow : shadow.boxShadow,
              }}
            >
              <ThemeText>{name}</ThemeText>
            </View>
          ))}
        </View>
      ))}
      <ThemeTitle>Gradients</ThemeTitle>
      <View style={row}>
        {Object.entries(gradient.colors).map(([name, stops]) => (
          <View key={name}>
            <LinearGradient colors={stops.map(({ value }) => value)} style={{ width: 150, height: 72, borderRadius: 12 }} />
            <ThemeText>{name}</ThemeText>
          </View>
        ))}
      </View>
    </View>
  );
});
