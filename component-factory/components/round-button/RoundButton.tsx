/*
 * Draws a disc with an icon, with a progress ring around it if asked. Size and appearance are
 * looked up in the theme by nearest match, and a notice is drawn only when that finds nothing. The
 * touch status then picks the state within the appearance. An outer box holds the place, so that
 * ring and button move as one.
 */
import {
  Box,
  type BoxProps,
  type ElementSizeKey,
  type PlainColor,
  type RoundButtonAppearance,
  type RoundButtonState,
  type RoundButtonVariant,
  type StyleRecord,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { CircularProgressBar, type CircularProgressBarProps } from '#circular-progress-bar/index.ts';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { nearestIn, nearestSize } from '#look/index.ts';
import { MissingInTheme } from '#missing-in-theme/index.ts';

export type RoundButtonProps = Pick<BoxProps, 'onPress' | 'disabled' | 'accessibility' | 'testID'> &
  Pick<ComposedElementProps, 'icon' | 'mode'> &
  Pick<StyleRecord, 'top' | 'right' | 'bottom' | 'left'> & {
    /** A size or appearance that the brand lacks takes the nearest. */
    size?: ElementSizeKey;
    appearance?: RoundButtonAppearance;
    /** The surface that the button stands on. */
    variant?: RoundButtonVariant;
    /** Without it, a floating button has a shadow. */
    shadow?: boolean;
    /** Stands over the screen, at `top`, `right`, `bottom` and `left`. */
    floating?: boolean;
    /** A ring around the button. */
    progressBar?: Omit<CircularProgressBarProps, 'size' | 'thickness' | 'children'>;
  };

const nearestAppearance = nearestIn<RoundButtonAppearance>([
  'primary-50',
  'primary-100',
  'primary-200',
  'secondary-50',
  'secondary-100',
  'secondary-200',
  'tertiary-100',
  'tertiary-200',
]);

/**
 * Takes the last word of the border shorthand, so "1px solid red" gives "red"; the colour must
 * therefore be written without spaces. With no border, the ring takes the colour of the disc.
 */
const ringColorOf = ({ container: { styles } }: RoundButtonState) =>
  (styles.border?.split(' ').at(-1) as PlainColor | undefined) ?? styles.backgroundColor;

/**
 * The default of `shadow` reads `floating`, which must stay ahead of it in this list. An explicit
 * `false` still gives a floating button without a shadow.
 */
const ThemedRoundButton = ({
  theme: { roundButton, composedElement },
  icon,
  size = 'medium',
  appearance = 'primary-100',
  variant = 'light',
  mode = 'inner',
  floating = false,
  shadow = floating,
  progressBar,
  top,
  right,
  bottom,
  left,
  ...props
}: RoundButtonProps & { theme: WithTheme<'roundButton' | 'composedElement'> }) => {
  const { status, handlers } = useControlStatus({ disabled: props.disabled });
  const elevation = shadow ? 'shadow' : 'flat';
  const measures = nearestSize(roundButton.size, size);
  // Surface and elevation are matched exactly, and only the appearance may be replaced by a near
  // one.
  const states = nearestAppearance(roundButton[variant][elevation], appearance);
  // A status that the appearance has no entry for falls back on `default`. The cast only satisfies
  // the type; the lookup still uses the real status.
  const state = states?.[status as 'default'] ?? states?.default;
  if (!measures) return <MissingInTheme component="RoundButton" detail={`size: ${size}`} />;
  if (!state) return <MissingInTheme component="RoundButton" detail={` elevation: ${elevation}, appearance: ${appearance}`} />;

  // The styles of the state follow those of the size and win where both set the same key. For the
  // icon, the caller's `svgProps` come last and override the theme's.
  const button = (
    <ComposedElement
      {...props}
      onTouchStart={handlers.onTouchStart}
      onTouchEnd={handlers.onTouchEnd}
      size={measures.size}
      mode={mode}
      container={{ styles: { ...measures.container?.styles, ...state.container.styles } }}
      native={{ container: { styles: { ...measures.native?.container.styles, ...state.native?.container.styles } } }}
      icon={{ ...icon, svgProps: { ...state.icon.svgProps, ...icon?.svgProps } }}
    />
  );
  // The caller's `progressBar` can replace the ring's colour, but not the theme's ring settings
  // for this size, which are spread after it.
  return (
    <Box styles={{ position: floating ? 'absolute' : 'relative', top, right, bottom, left }}>
      {progressBar ? (
        <CircularProgressBar
          color={ringColorOf(state)}
          {...progressBar}
          {...composedElement.shape.round.size[measures.size].defaultCircularProgressBar}
        >
          {button}
        </CircularProgressBar>
      ) : (
        button
      )}
    </Box>
  );
};

/** A glyph in a disc. */
export const RoundButton = withTheme('roundButton', 'composedElement')(ThemedRoundButton);
