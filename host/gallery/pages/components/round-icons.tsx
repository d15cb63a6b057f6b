/*
 * Shows round icons, account avatars and shaped images with different fills, sizes, badges and
 * progress rings. Category names come from the current theme, while the fills and the glyph are
 * constants combined with three shapes. One avatar can have its progress run again by pressing it.
 */
import { type ElementSizeKey, useTheme, View } from '@component-factory/base';
import { AccountAvatar, type AccountAvatarHandle, RoundIcon, ShapedImage } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useRef } from 'react';
import { picture } from '../../picture.ts';

const ROW = { gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
const SIZES: readonly ElementSizeKey[] = ['small', 'medium', 'large', 'xLarge'];
const { Calendar } = AurelleIconSet;
/**
 * `as const` keeps `type` as the literal `'gradient'`, which tells this fill apart from the image
 * and colour ones; a plain `string` would not.
 */
const GRADIENT = { type: 'gradient', gradient: 'linear-gradient(90deg, #CD0067, #5C2D91)' } as const;
const PICTURE = { type: 'image', src: picture } as const;
const GLYPH = { src: Calendar.Outline, color: 'color_01.400' } as const;

/**
 * The press handler sits on the surrounding view and restarts the ring through the avatar's
 * handle, so no React state changes here. The accessibility label names that action, which the
 * picture alone does not convey.
 */
const Timed = () => {
  const ref = useRef<AccountAvatarHandle>(null);
  return (
    <View onPress={() => ref.current?.resetProgress()} accessibilityLabel="Run again">
      <AccountAvatar ref={ref} size="xxLarge" source={picture} progress={{}} duration={5000} favorite={{ visible: true }} />
    </View>
  );
};

export const Page = () => {
  // Without a theme or categories the list is empty: the first row stays blank and `categories[0]`
  // is undefined for the pulsing icon. Otherwise up to twelve names are shown, and those at odd
  // indexes, such as the second and fourth, have reversed colours.
  const categories = Object.keys(useTheme()?.categories ?? {});
  return (
    <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 560 }}>
      <View styles={ROW}>
        {categories.slice(0, 12).map((category, index) => (
          <RoundIcon key={category} mode="category" category={category} reverseColors={index % 2 === 1} />
        ))}
      </View>
      <View styles={ROW}>
        <RoundIcon />
        <RoundIcon icon={{ source: Calendar.Outline }} color="color_02.100" />
        <RoundIcon progressBar={{ progress: { start: 0, end: 65 } }} />
        <RoundIcon mode="category" category={categories[0]} animation="pulse" size="large" />
      </View>
      <View styles={ROW}>
        {SIZES.map((size) => (
          <AccountAvatar key={size} size={size} source={picture} favorite={{ visible: true }} camera={{ visible: true }} />
        ))}
        <AccountAvatar size="large" source={Calendar.Outline} backgroundColor="#E9EAF2" color="#2D3440" />
        <Timed />
      </View>
      {(['squircle', 'circle', 'square'] as const).map((shape) => (
        <View key={shape} styles={ROW}>
          <ShapedImage size="xxLarge" container={{ shape, bg: { type: 'color', color: 'color_01.70' } }} content={GLYPH} />
          <ShapedImage size="xxLarge" container={{ shape, bg: GRADIENT, borderWidth: 2, borderColor: 'color_01.400' }} />
          <ShapedImage size="xxLarge" container={{ shape, bg: PICTURE }} content={GLYPH} />
          <ShapedImage size="xxLarge" sizeVariant="contentSize" container={{ shape, bg: GRADIENT }} />
        </View>
      ))}
    </View>
  );
};
