/*
 * Turns two CSS-like poses and a progress from 0 to 1 into one animated style. Plain properties
 * are converted to native ones first and then paired by key, while the transform is parsed by
 * itself, as it is a text with a function in it.
 */
import { type AnimatedStyle, type AnimatedValue, type AnimatableValue, cssToNativeStyle, type StyleRecord } from '@component-factory/base';

const STYLE_KEYS = ['opacity', 'height', 'width', 'top', 'margin', 'marginTop', 'marginLeft', 'marginRight', 'marginBottom'] as const;
const TRANSFORM = /^\s*(translateX|translateY|scale|scaleY|rotate)\(\s*(-?[\d.]+)(%|deg)?/;

export type KeyframeStyle = { [K in (typeof STYLE_KEYS)[number]]?: NonNullable<StyleRecord[K]> } & {
  /** One function, as in "translateX(-120px)". */
  transform?: string;
};

type Step = { name: string; value: AnimatableValue };
const parseTransform = (text = ''): Step | undefined => {
  const [, name, amount, unit] = TRANSFORM.exec(text) ?? [];
  // A percentage or angle keeps its unit as text, pixels become a number: "rotate(45deg)" gives
  // "45deg", "translateX(-120px)" gives -120. Text that doesn't match gives undefined.
  return name && amount ? { name, value: unit ? amount + unit : Number(amount) } : undefined;
};

/** The style on the way from one pose to the other; what only one of them has stands still. */
export const poseBetween = (progress: AnimatedValue, from: KeyframeStyle, to: KeyframeStyle): AnimatedStyle => {
  const between = (start: AnimatableValue, end: AnimatableValue) => progress.to([0, 1], [start, end]);
  const toNative = ({ transform: _transform, ...styles }: KeyframeStyle) => cssToNativeStyle(styles) as Omit<KeyframeStyle, 'transform'>;
  const [start, end] = [toNative(from), toNative(to)];
  // Both poses are merged first, so a property that only one has keeps its fixed value; the loop
  // then replaces those that both have.
  const style: Record<string, unknown> = { ...start, ...end };
  for (const key of STYLE_KEYS) {
    const [first, last] = [start[key], end[key]];
    if (first !== undefined && last !== undefined) style[key] = between(first, last);
  }
  const [first, last] = [parseTransform(from.transform), parseTransform(to.transform)];
  // The function's name is taken from `from`, so both poses need to use the same one.
  if (first && last) style.transform = [{ [first.name]: between(first.value, last.value) }];
  return style;
};
