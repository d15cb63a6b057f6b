import { Box, n, withTheme, type WithTheme } from '@component-factory/base';
import { Badge } from '#badge/index.ts';
import { ComposedElement } from '#composed-element/index.ts';
import { fingerSlop } from '#finger-area/index.ts';
import { nearestSize } from '#look/index.ts';
import { Typography } from '#typography/index.ts';
import type { ChipDefaultProps } from './types.ts';
import { useChip } from './useChip.ts';

const Pill = ({ theme, startContent, endContent, badge, ...props }: ChipDefaultProps & { theme: WithTheme<'chip'> }) => {
  const { state, press } = useChip(theme, props);
  const measures = nearestSize(theme.chip.sizes, props.size ?? 'medium')?.default;
  if (!state || !measures) return <Typography>{`Unavailable size/appearance for ${theme.core.themeName}`}</Typography>;

  const iconOf = ({ icon }: NonNullable<typeof startContent>) => ({ ...icon, svgProps: { ...state.icon, ...icon.svgProps } });
  return (
    <Box
      {...press}
      hitSlop={fingerSlop(n(measures.container.height))}
      styles={{ alignItems: 'center', maxWidth: '100%', ...measures.container, ...state.container }}
    >
      {startContent && (
        <ComposedElement {...measures.composedElement} icon={iconOf(startContent)} container={{ styles: measures.iconLeftContainer }} />
      )}
      <Typography {...measures.label} {...state.label} textAlign="center" textCase={props.textCase} styles={{ flexShrink: 1 }}>
        {props.label}
      </Typography>
      {badge && (
        <Badge.Number
          {...state.badge}
          label={badge.label}
          accessibilityLabel={badge.label}
          size={measures.badge.size}
          layout={measures.badge.container}
        />
      )}
      {endContent && (
        <ComposedElement {...measures.composedElement} icon={iconOf(endContent)} container={{ styles: measures.iconRightContainer }} />
      )}
    </Box>
  );
};

/** A pill with a label, between icons. */
export const ChipDefault = withTheme('chip')(Pill);
