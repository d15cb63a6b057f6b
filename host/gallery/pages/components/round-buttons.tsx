/*
 * Shows round buttons, expanding buttons and text links across their appearances, sizes and
 * states, on a light and a dark surface. Part of what appears is read from the theme at render
 * time instead of being listed here: the round button appearances and the link sizes. A theme that
 * adds or drops one therefore changes the page without an edit.
 */
import {
  type LinkAppearance,
  type RoundButtonAppearance,
  type RoundButtonExpandedAppearance,
  type RoundButtonExpandedVariant,
  type RoundButtonSize,
  useThemeComponents,
  View,
} from '@component-factory/base';
import { Link, RoundButton, RoundButtonExpanded, type RoundButtonExpandedProps, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { useState } from 'react';

const SIZES: readonly RoundButtonSize[] = ['small', 'medium', 'large', 'xLarge'];
const FORMS: readonly RoundButtonExpandedAppearance[] = ['primary', 'secondary', 'tertiary'];
const LINKS: readonly LinkAppearance[] = ['primary', 'secondary', 'tertiary'];
/**
 * `as const` keeps the alignment and wrap values as literal types, which a shared style object
 * needs to fit style props.
 */
const ROW = { gap: 16, alignItems: 'center', flexWrap: 'wrap' } as const;
const { Calendar, Check, NavRight } = AurelleIconSet;
/**
 * Common props for the round buttons. It carries an accessibility label because the buttons show
 * an icon and no text.
 */
const calendar = { icon: { source: Calendar.Outline }, accessibility: { accessibilityLabel: 'Calendar' }, onPress: () => {} };

/**
 * Holds its own expanded state, so that each instance toggles independently. The props are spread
 * last and override the defaults, such as the minimized content; passing `mode` or `onPress` would
 * also replace the toggling done here.
 */
const Expanding = (props: Partial<RoundButtonExpandedProps>) => {
  // Starts expanded, so the label "Filters" is visible before the first press.
  const [isExpanded, expand] = useState(true);
  return (
    <RoundButtonExpanded
      expandedContent="Filters"
      minimizedContent={{ type: 'icon', source: Calendar.Outline }}
      mode={isExpanded ? 'expanded' : 'collapsed'}
      onPress={() => expand(!isExpanded)}
      {...props}
    />
  );
};

/**
 * Draws the round buttons in three rows, plain, with shadow and disabled, followed by the
 * expanding forms and the links. The background follows the variant, so dark variants stand on a
 * dark colour.
 */
const Surface = ({ variant }: { variant: RoundButtonExpandedVariant }) => {
  // The theme may have no round button section; the fallback to an empty object then leaves the
  // three rows empty instead of throwing. The cast is needed because `Object.keys` returns plain
  // strings.
  const appearances = Object.keys(useThemeComponents().roundButton?.[variant].flat ?? {}) as RoundButtonAppearance[];
  return (
    <View sx={{ bg: variant === 'dark' ? 'color_01.400' : 'color_01.60', p: 's6' }} styles={{ flexDirection: 'column', gap: 16 }}>
      {[{}, { shadow: true }, { disabled: true }].map((props, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a fixed list
        <View key={index} styles={ROW}>
          {appearances.map((appearance) => (
            <RoundButton key={appearance} {...props} variant={variant} appearance={appearance} {...calendar} />
          ))}
        </View>
      ))}
      {FORMS.map((appearance) => (
        <View key={appearance} styles={ROW}>
          <Expanding variant={variant} appearance={appearance} />
          <Expanding variant={variant} appearance={appearance} minimizedContent={{ type: 'text', text: '3', iconContrastFill: true }} />
          <Expanding variant={variant} appearance={appearance} disabled />
        </View>
      ))}
      <View styles={ROW}>
        {LINKS.map((appearance) => (
          <Link key={appearance} variant={variant} appearance={appearance} middleContent={appearance} endContent={NavRight.Outline} />
        ))}
        <Link variant={variant} middleContent="Disabled" startContent={Check.Outline} disabled />
      </View>
    </View>
  );
};

export const Page = () => {
  // Without link sizes in the theme this is an empty object, and the row below shows just the
  // telephone link. The keys become both the `size` and the visible text.
  const links = useThemeComponents().link?.sizes ?? {};
  return (
    <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 640 }}>
      <Surface variant="light" />
      <Surface variant="dark" />
      <View styles={ROW}>
        {SIZES.map((size) => (
          <RoundButton key={size} size={size} {...calendar} />
        ))}
        <RoundButton {...calendar} progressBar={{ progress: { start: 0, end: 75 }, duration: 3000 }} />
        <RoundButton {...calendar} progressBar={{ progress: { end: 40 } }} appearance="secondary-100" size="xLarge" />
      </View>
      <View styles={ROW}>
        {(['small', 'medium', 'large'] as const).map((size) => (
          <Expanding key={size} size={size} />
        ))}
        <Expanding expandDirection="toRight" minimizedContent={{ type: 'text', text: '128' }} />
      </View>
      <View styles={ROW}>
        {(Object.keys(links) as (keyof typeof links)[]).map((size) => (
          <Link key={size} size={size} middleContent={size} startContent={Check.Outline} endContent={NavRight.Outline} />
        ))}
        <Link middleContent="Call us" mode="tel" link="+351210000000" />
      </View>
      <Typography>
        A sentence with a <Link middleContent="link" size="large" /> within.
      </Typography>
    </View>
  );
};
