/*
 * Shows the pictures, coloured icons and animations of the current theme's package, each on a
 * background that depends on its name. Both theme packages are imported and one is picked by the
 * theme name, so the sections read the same three exports from either. The loader comes from the
 * theme object instead and sits on a transparent background.
 */
import type { AnimationSource } from '@component-factory/base';
import * as aurelle from '@component-factory/theme-aurelle';
import * as solenne from '@component-factory/theme-solenne';
import LottieView from 'lottie-react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { themed, ThemeText, ThemeTitle } from '../../ThemeText.tsx';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 20 } as const;

/**
 * The dark prop is simply the background colour, and it receives the light shade as well.
 */
const Tile = ({ name, Picture, dark }: { name: string; Picture: ComponentType<SvgProps>; dark: string }) => (
  <View style={{ width: 130 }}>
    <View style={{ height: 100, borderRadius: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: dark }}>
      <Picture />
    </View>
    <ThemeText appearance="microcopy-50-02">{name}</ThemeText>
  </View>
);

/**
 * The animation's own width decides its size: above 100 it is drawn in a square of 130, and from
 * 100 down in one of 64.
 */
const Animation = ({ name, source, background }: { name: string; source: AnimationSource; background: string }) => (
  <View style={{ width: 130 }}>
    <View style={{ height: 130, borderRadius: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: background }}>
      <LottieView source={source} autoPlay loop style={{ width: source.w > 100 ? 130 : 64, height: source.w > 100 ? 130 : 64 }} />
    </View>
    <ThemeText appearance="microcopy-50-02">{name}</ThemeText>
  </View>
);

/**
 * Works on names alone. 'LogoWhite' matches because White ends it, 'WhiteLogo' does not, and
 * ButtonCheck and ButtonLoading must be the whole name. A new picture that needs the darker shade
 * must fit one of these patterns.
 */
const needsDark = (name: string) => /White$|Dark(Open|Close)$|^Button(Check|Loading)$/.test(name);

export const Page = themed(({ themeName, colorPalette, lottieAnimations }) => {
  const { Images, ColoredIcons, Animations } = themeName.startsWith('Aurelle') ? aurelle : solenne;
  const behind = (name: string) => (needsDark(name) ? colorPalette.color_01[400] : colorPalette.color_01[50]);
  return (
    <View>
      <ThemeTitle>Pictures</ThemeTitle>
      <View style={row}>
        {Object.entries(Images).map(([name, Picture]) => (
          <Tile key={name} name={name} Picture={Picture} dark={behind(name)} />
        ))}
      </View>
      <ThemeTitle>Coloured icons</ThemeTitle>
      <View style={row}>
        {Object.entries(ColoredIcons).map(([name, Picture]) => (
          <Tile key={name} name={name} Picture={Picture} dark={behind(name)} />
        ))}
      </View>
      <ThemeTitle>Animations</ThemeTitle>
      <View style={row}>
        <Animation name="this look's loader" source={lottieAnimations.loader.default} background="transparent" />
        {Object.entries(Animations).map(([name, source]) => (
          <Animation key={name} name={name} source={source} background={behind(name)} />
        ))}
      </View>
    </View>
  );
});
