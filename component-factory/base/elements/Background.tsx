/*
 * Paints the area or border of a composed element and hands its content a matching colour. The
 * status and base colour come from the surrounding composer, the theme resolves them to a look,
 * and a spring moves the paint when the status changes. A new composer context then carries the
 * base colour and the content's colour to the children. The content's colour follows the status at
 * once, while the paint takes the spring's time.
 */
import type { ReactNode } from 'react';
import { useSpringValue } from '#motion/useSpringValue.ts';
import type { StyleRecord, Sx } from '#styles/types.ts';
import { getThemeColor } from '#theme/access/getThemeColor.ts';
import { missingProvider } from '#theme/access/missingProvider.ts';
import { useTheme } from '#theme/access/useTheme.ts';
import { UIComposerContext, useContrastRatio, useUIComposer } from '#theme/contrast/index.ts';
import type { ColorFamily, InteractionStatus, PlainColor } from '#theme/tokens.ts';
import type { InteractionQuery } from '#theme/types.ts';
import { useValueChangeReaction } from '#tools/useValueChangeReaction.ts';
import { View } from './View.tsx';

/**
 * Positions on the spring's scale, so the order matters: hover has to lie between default and
 * pressed, and whatever is above 2 is painted as pressed.
 */
const StatusIndex: Readonly<Record<InteractionStatus, number>> = {
  default: 0,
  hover: 1,
  pressed: 2,
  selected: 3,
  selectedHover: 4,
  selectedPressed: 5,
  disabled: 6,
  focused: 7,
};

export type BackgroundProps = Pick<InteractionQuery, 'intensity' | 'shift' | 'statusColorMap'> & {
  /** A palette family; else the composed element's. */
  color?: ColorFamily;
  /** Colours the border instead of the area. */
  outline?: boolean;
  /** Colours neither. */
  bypass?: boolean;
  styles?: StyleRecord;
  sx?: Sx;
  children?: ReactNode;
};

/** The coloured area of a composed element. It follows the element's state and tells its content a colour that reads on it. */
export const Background = ({ color, intensity, shift, statusColorMap, outline, bypass, styles, sx, children }: BackgroundProps) => {
  const theme = useTheme();
  if (!theme) throw missingProvider();
  const composer = useUIComposer({ consumer: 'Background' });
  const checkContrast = useContrastRatio({ enabled: composer?.autoContrast, minScore: 'veryGood' });
  const status = composer?.status ?? 'default';
  const baseColor = color ?? composer?.background ?? 'color_01';

  const { background: resolve, backgroundBaseIntensitiesIndex } = theme.elementInteraction;
  // Entries given by the caller replace the theme's one by one; the others stay.
  const intensities = { ...backgroundBaseIntensitiesIndex, ...intensity };
  const lookAt = (at: InteractionStatus) => resolve({ baseColor, status: at, intensity: intensities, shift, statusColorMap });

  const progress = useSpringValue(StatusIndex[status]);
  useValueChangeReaction(status, (next) => void progress.start({ to: StatusIndex[next] }));
  // Only two looks are mixed. Hover, at 1, rests halfway between them, and disabled, at 6, is
  // clamped to the pressed colour.
  const painted = progress.to([0, 2], [lookAt('default').color, lookAt('pressed').color], 'clamp');
  // Bypass wins when outline is set too.
  const form = (bypass && 'bypass') || (outline ? 'outline' : 'fill');
  const paint = { bypass: undefined, outline: { borderColor: painted }, fill: { backgroundColor: painted } };

  const contentColor = (): PlainColor | undefined => {
    const look = lookAt(status);
    // With no filled area to read against, the content itself takes the look's colour.
    if (form !== 'fill') return look.color;
    if (!composer?.autoContrast) return composer?.dynamicForegroundColor;
    // Measured against the token of the current status, not against the shade the spring is
    // passing through.
    const readable = checkContrast(composer.foreground, look.token).adjustments.foreground;
    return readable ? getThemeColor(readable, theme.palette) : composer.dynamicForegroundColor;
  };
  const dynamicForegroundColor = contentColor();

  // "full" uses the container's height as the radius, more than the half that round ends need: a
  // height of 48 gives 48. Without a size neither entry is applied.
  const radii = { round: composer?.size && theme.elementSize[composer.size].borderRadius, full: composer?.container };
  const box: StyleRecord = {
    height: composer?.container,
    width: composer?.square ? composer.container : undefined,
    minWidth: composer?.container,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: composer?.size && composer.radius && radii[composer.radius],
    ...(form === 'outline' && { borderWidth: composer?.borderWidth ?? 2, borderStyle: 'solid' }),
  };
  // The composer is spread first, so that the entries set here replace those from further out.
  const composition = { ...composer, provider: 'Background', background: baseColor, dynamicForegroundColor };
  return (
    // The key, because an entry that has been animated can't be taken back from a native view.
    <View.Animated key={form} styles={{ ...box, ...styles }} sx={sx} style={paint[form]}>
      <UIComposerContext value={composition}>{children}</UIComposerContext>
    </View.Animated>
  );
};
