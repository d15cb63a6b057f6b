/*
 * Lays out chips and badges: a light and a dark surface with a row per appearance, a row per chip
 * size, then badges by size and by colour. Chips wrapped in Choice keep their own selection and
 * toggle on press, while the ones fixed as selected or disabled get a handler that does nothing.
 * Which chip sizes appear is read from the theme; the badge sizes come from a fixed slice of the
 * shared list.
 */
import { type ChipAppearance, type ChipSize, type ChipVariant, ElementSizeKeys, useThemeComponents, View } from '@component-factory/base';
import { Badge, Chip, type ChipProps } from '@component-factory/components';
import { AurelleIconSet } from '@component-factory/icons';
import { noop } from 'es-toolkit';
import { useState } from 'react';

const APPEARANCES: readonly ChipAppearance[] = ['primary', 'secondary', 'tertiary'];
const ROW = { gap: 12, alignItems: 'center', flexWrap: 'wrap' } as const;
const { Calendar, NavDown } = AurelleIconSet;

/**
 * The caller's props are spread first, so a selected or onPress passed in is overridden by the
 * local state. Each chip starts unselected and toggles alone; pressing one doesn't clear its
 * neighbours.
 */
const Choice = (props: ChipProps) => {
  const [selected, select] = useState(false);
  return <Chip {...props} selected={selected} onPress={() => select(!selected)} />;
};

/**
 * The one variant sets both the background and the chips, which keeps dark chips on the dark
 * colour.
 */
const Surface = ({ variant }: { variant: ChipVariant }) => (
  <View sx={{ bg: variant === 'dark' ? 'color_01.400' : 'color_01.50', p: 's6' }} styles={{ flexDirection: 'column', gap: 12 }}>
    {APPEARANCES.map((appearance) => (
      <View key={appearance} styles={ROW}>
        <Choice variant={variant} appearance={appearance} label={appearance} badge={{ label: '3' }} />
        <Chip variant={variant} appearance={appearance} label="Selected" badge={{ label: '120' }} selected onPress={noop} />
        <Chip variant={variant} appearance={appearance} label="Disabled" badge={{ label: '3' }} disabled onPress={noop} />
        <Choice variant={variant} appearance={appearance} mode="rounded" icon={{ source: Calendar.Outline }} label="Calendar" />
        <Choice variant={variant} appearance={appearance} mode="squared" label="Monday" bottomLabel="09:00" />
      </View>
    ))}
  </View>
);

export const Page = () => {
  // A theme without chip sizes gives an empty object, and then no size rows. Filtering
  // ElementSizeKeys, instead of taking the theme's own keys, keeps the rows in the order of that
  // list, and the type guard narrows each key to what Chip accepts.
  const sizes = useThemeComponents().chip?.sizes ?? {};
  // Among the badges below, slice(3, 9) takes positions 3 to 8, the end being excluded, so at most
  // six sizes are drawn.
  return (
    <View styles={{ flexDirection: 'column', gap: 16, maxWidth: 640 }}>
      <Surface variant="light" />
      <Surface variant="dark" />
      {ElementSizeKeys.filter((key): key is ChipSize => key in sizes).map((size) => (
        <View key={size} styles={ROW}>
          <Choice size={size} label={size} startContent={{ icon: { source: Calendar.Outline } }} badge={{ label: '9' }} />
          <Choice size={size} label="More" endContent={{ icon: { source: NavDown.Outline } }} />
          <Choice size={size} mode="rounded" label="12" />
          <Choice size={size} mode="squared" label="Monday" bottomLabel="09:00" />
        </View>
      ))}
      <View styles={ROW}>
        {ElementSizeKeys.slice(3, 9).map((size) => (
          <View key={size} styles={{ gap: 4 }}>
            <Badge.Number size={size} label="7" />
            <Badge.Number size={size} label="99+" />
            <Badge.Icon size={size} icon={{ source: Calendar.Outline }} />
          </View>
        ))}
      </View>
      <View styles={ROW}>
        <Badge.Number label="7" contentColor="color_01.400" outline />
        <Badge.Number label="7" borderColor="color_02.100" contentColor="color_02.100" />
        <Badge.Number label="7" disabled />
        <View sx={{ bg: 'color_02.100', p: 's4' }} styles={{ gap: 8 }}>
          <Badge.Number label="7" surface="onInverse" />
          <Badge.Number label="7" surface="onInverse" disabled />
        </View>
      </View>
    </View>
  );
};
