import { Box, withTheme, type WithTheme } from '@component-factory/base';
import { mapValues } from 'es-toolkit';
import { nearestSize } from '#look/index.ts';
import { Typography, type TypographyProps } from '#typography/index.ts';
import type { ChipSquaredProps } from './types.ts';
import { useChip } from './useChip.ts';

const Tile = ({ theme, bottomLabel, disableDivider = false, ...props }: ChipSquaredProps & { theme: WithTheme<'chip'> }) => {
  const { state, press } = useChip(theme, props);
  const measures = nearestSize(
    mapValues(theme.chip.sizes, (size) => size?.squared),
    props.size ?? 'medium',
  );
  if (!measures) return <Typography>{`Unavailable size for ${theme.core.themeName}`}</Typography>;

  const { container, contentContainer, divider, label } = measures;
  const text: TypographyProps = { numberOfLines: 1, ...label, ...state?.label, textCase: props.textCase };
  return (
    <Box {...press} styles={{ maxWidth: '100%', ...state?.container, ...container }}>
      {!disableDivider && <Box styles={{ ...divider, ...state?.squaredDivider, height: 'auto' }} />}
      <Box styles={{ flexDirection: 'column', flexShrink: 1, ...contentContainer }}>
        <Typography {...text}>{props.label}</Typography>
        <Typography {...text} styles={{ ...label.styles, marginBottom: 0 }}>
          {bottomLabel}
        </Typography>
      </Box>
    </Box>
  );
};

/** A tile with two lines and a bar at its edge. */
export const ChipSquared = withTheme('chip')(Tile);
