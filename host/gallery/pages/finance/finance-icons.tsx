/*
 * Lays out the icon components in groups: the theme's category icons, fixed variants of the round
 * icon, icons that react to presses, avatars in growing numbers, and the mapped icons. Only the
 * reacting group holds state, and its icons share it. The groups take their row layout from one
 * constant, and the sample picture stands in wherever a brand or avatar image is needed.
 */
import { Box, useThemeName } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { CustomMultiAvatar, Icons, RoundIcon, RoundIconWithLoading, useGetMappingIcons } from '@vantor/dmm/components';
import { useState } from 'react';
import { picture } from '../../picture.ts';

const ROW = { flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;
const CUSTOM_CATEGORY = 'own-surf';
/**
 * Spread into all the loading icons. Props written after the spread win, so the last icon gets
 * `color_01.50` as its default background instead of `color_01.70`.
 */
const LOADING = {
  defaultIconColor: 'color_01.400',
  defaultBackgroundColor: 'color_01.70',
  pressedIconColor: 'color_01.50',
  pressedBackgroundColor: 'color_01.400',
  loadingIconColor: 'color_02.100',
  loadingBackgroundColor: 'color_01.70',
  iconSize: 24,
} as const;

const Categories = () => {
  // The theme name can be absent; "Aurelle" is then used, as the lookup needs a key. Each entry
  // holds an outline and a default drawing, which are shown side by side.
  const icons = Object.entries(Icons[useThemeName() ?? 'Aurelle'].icons);
  return (
    <Box styles={ROW}>
      {icons.map(([name, icon]) => (
        <Box key={name} styles={{ flexDirection: 'column', alignItems: 'center', width: 72 }}>
          <Box>
            <RoundIcon icon={{ source: icon.outline }} color="color_01.70" />
            <RoundIcon icon={{ source: icon.default }} color="color_01.70" />
          </Box>
          <Typography appearance="microcopy-75-01">{name}</Typography>
        </Box>
      ))}
    </Box>
  );
};

/**
 * One pair of flags drives all the icons here: pressing any of them toggles loading for the whole
 * row, and a long press toggles the pressed look in the same way. This allows the variants to be
 * compared in the same state.
 */
const Changing = () => {
  const [isLoading, setLoading] = useState(false);
  const [isPressed, setPressed] = useState(false);
  // Built anew on each render, so the handlers negate the flags of the render that is on screen.
  const state = { ...LOADING, isLoading, isPressed, onPress: () => setLoading(!isLoading), onLongPress: () => setPressed(!isPressed) };
  return (
    <Box styles={ROW}>
      <RoundIconWithLoading {...state} categoryId="1" />
      <RoundIconWithLoading {...state} categoryId="2" isColoredLoader />
      <RoundIconWithLoading {...state} categoryId={CUSTOM_CATEGORY} isColoredLoader />
      <RoundIconWithLoading {...state} categoryId="3" brandLogo={picture} displayBrand />
      <RoundIconWithLoading {...state} categoryId="3" brandLogo="" displayBrand />
      <RoundIconWithLoading {...state} categoryId="4" defaultBackgroundColor="color_01.50" showBorder roundIconSize="large" />
    </Box>
  );
};

/**
 * Each avatar group takes its items from the front: a count of 3 gives full, border, full. The
 * list has five entries, so a count above 5 would still show five.
 */
const AVATARS = ['full', 'border', 'full', 'border', 'full'] as const;
const Avatars = () => (
  <Box styles={{ ...ROW, gap: 32, padding: 16 }}>
    {[1, 2, 3, 5].map((count) => (
      <CustomMultiAvatar
        key={count}
        items={AVATARS.slice(0, count).map((type, index) => ({ id: String(index), type, content: { source: picture } }))}
      />
    ))}
  </Box>
);

/**
 * `useGetMappingIcons` is called inside the JSX but outside the `map` callback, so it runs once
 * per render and in a fixed order, as hooks must.
 */
export const Page = () => (
  <Box styles={{ flexDirection: 'column', gap: 24 }}>
    <Categories />
    <Box styles={ROW}>
      <RoundIcon />
      <RoundIcon mode="category" category="home" />
      <RoundIcon mode="category" category="fuel" reverseColors />
      <RoundIcon mode="category" category="pet" progressBar={{ progress: { start: 0, end: 60 } }} />
      <RoundIcon mode="category" category="coffee" animation="pulse" />
      <RoundIcon color="" icon={{ source: picture }} />
    </Box>
    <Changing />
    <Avatars />
    <Box styles={ROW}>
      {Object.values(useGetMappingIcons()).map((source, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- the icons stand in the order of their keys
        <ComposedElement key={index} size="small" icon={{ source }} fill="color_01.400" />
      ))}
    </Box>
  </Box>
);
