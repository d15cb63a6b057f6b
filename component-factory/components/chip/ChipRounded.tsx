import { Box, n, withTheme, type WithTheme } from '@component-factory/base';
import { ComposedElement } from '#composed-element/index.ts';
import { fingerSlop } from '#finger-area/index.ts';
import { nearestSize } from '#look/index.ts';
import { Typography } from '#typography/index.ts';
import type { ChipRoundedProps } from './types.ts';
import { useChip } from './useChip.ts';

const Disc = ({ theme, icon, ...props }: ChipRoundedProps & { theme: WithTheme<'chip'> }) => {
  const accessibilityLabel = icon && props.label;
  const { state, press } = useChip(theme, { ...props, accessibility: { accessibilityLabel, ...props.accessibility } });
  const measures = nearestSize(theme.chip.sizes, props.size ?? 'medium');
  if (!measures) return <Typography>{`Unavailable size for ${theme.core.themeName}`}</Typography>;

  const { container, label } = measures.rounded;
  return (
    <Box
      {...press}
      hitSlop={fingerSlop(n(container.height))}
      styles={{ alignItems: 'center', justifyContent: 'center', ...state?.container, ...container }}
    >
      {icon ? (
        <ComposedElement size={measures.default.composedElement.size} icon={{ ...icon, svgProps: { ...state?.icon, ...icon.svgProps } }} />
      ) : (
        <Typography {...label} {...state?.label} textAlign="center" textCase={props.textCase}>
          {props.label}
        </Typography>
      )}
    </Box>
  );
};

/** A chip as wide as it is high, with an icon or a short label. */
export const ChipRounded = withTheme('chip')(Disc);
