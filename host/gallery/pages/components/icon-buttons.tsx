/*
 * Shows icon buttons by family and level on a light and a dark surface, then a row per size with
 * notification counts and composed elements, and finally circular progress bars. The surfaces are
 * built from fixed lists, while the sizes are read from the theme on render. Nothing here keeps
 * state or handles a press.
 */
import { type ElementSizeKey, type IconButtonAppearance, type IconButtonVariant, useThemeComponents, View } from '@component-factory/base';
import { CircularProgressBar, ComposedElement, IconButton, Typography } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { picture } from '../../picture.ts';

const { NavClose, Calendar, Check } = AurelleIconSet;
const LEVELS = [100, 200, 300, 400, 500] as const;
/**
 * Indexed by the button variant, so a variant added to the type without a colour here fails to
 * compile under strict checks.
 */
const SURFACES = { light: 'color_01.50', dark: 'color_01.400' } as const;

const Surface = ({ variant }: { variant: IconButtonVariant }) => (
  <View sx={{ bg: SURFACES[variant], p: 's6', radius: 'micro' }} styles={{ flexDirection: 'column', gap: 12 }}>
    {(['primary', 'secondary', 'tertiary'] as const).map((family) => (
      <View key={family} styles={{ gap: 12, flexWrap: 'wrap' }}>
        {LEVELS.map((level) => {
          // Family "primary" and level 100 give "primary-100". Both lists are declared as const,
          // which lets the compiler check the fifteen combinations against the type; with plain
          // strings the assignment would be rejected.
          const appearance: IconButtonAppearance = `${family}-${level}`;
          const look = { variant, appearance, iconSource: NavClose.Outline, accessibility: { accessibilityLabel: appearance } };
          // Yields a pair per level, unselected then selected, so a family has ten buttons. False
          // becomes undefined, as if the prop had been left out. The flag is part of the key
          // because both buttons of a pair share the level.
          return [false, true].map((selected) => <IconButton key={`${level}${selected}`} {...look} selected={selected || undefined} />);
        })}
      </View>
    ))}
  </View>
);

/**
 * Covers zero and counts of one, two and three digits. The numbers are also React keys, so they
 * have to differ.
 */
const QUANTITIES = [0, 7, 42, 100];

export const Page = () => {
  // A theme without icon button sizes gives an empty list, which leaves just the surfaces and the
  // progress bars. The rows follow the order of the theme's keys.
  const sizes = Object.keys(useThemeComponents().iconButton?.sizes ?? {}) as ElementSizeKey[];
  // The 75 inside the second progress bar is fixed text and has to be changed together with that
  // bar's end value.
  return (
    <View styles={{ flexDirection: 'column', gap: 24 }}>
      <Surface variant="light" />
      <Surface variant="dark" />
      {sizes.map((size) => (
        <View key={size} styles={{ gap: 24, flexWrap: 'wrap', alignItems: 'center' }}>
          {QUANTITIES.map((quantity) => (
            <IconButton
              key={quantity}
              size={size}
              iconSource={Calendar.Outline}
              notifications={{ quantity }}
              accessibility={{ accessibilityLabel: `${quantity} dates` }}
            />
          ))}
          <ComposedElement size={size} icon={{ source: Check.Fill }} />
          <ComposedElement
            size={size}
            icon={{ source: Check.Fill }}
            fill="color_01.50"
            container={{ styles: { backgroundColor: '#2E7D32' } }}
          />
          <ComposedElement
            size={size}
            containerShape="square"
            text={{ content: 'ZÉ', props: { colorToken: 'primary-dark' } }}
            container={{ styles: { backgroundColor: '#455A64' } }}
          />
          <ComposedElement size={size} mode="inner" container={{ styles: { border: '1px dashed #808A99' } }} />
          <ComposedElement size={size} icon={{ source: picture }} container={{ styles: { borderColor: '#808A99', borderWidth: 1 } }} />
        </View>
      ))}
      <View styles={{ gap: 24 }}>
        <CircularProgressBar />
        <CircularProgressBar progress={{ start: 25, end: 75 }} duration={1500}>
          <Typography appearance="microcopy-100-03">75</Typography>
        </CircularProgressBar>
        <CircularProgressBar progress={{ end: 100 }} duration={0} lineCap="butt" thickness={6} size={64} />
        <CircularProgressBar progress={{ end: 0 }} thickness={6} />
      </View>
    </View>
  );
};
