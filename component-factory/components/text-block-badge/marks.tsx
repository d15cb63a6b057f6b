/*
 * Draws the marks that stand beside a badge block's texts: a counter, a tooltip sign, an icon and
 * a check. They read the variant from the context and pick their look from the theme by it; those
 * that draw a composed element share one helper for the merging.
 */
import type { ElementPartLook, TextBlockBadgeRecord } from '@component-factory/base';
import { Badge } from '#badge/index.ts';
import { ComposedElement, type ComposedElementIcon } from '#composed-element/index.ts';
import { useTextBlockBadgeContext } from './TextBlockBadgeContext.ts';
import { type Themed, withBadgeTheme } from './withBadgeTheme.tsx';

type ElementProps = { look: TextBlockBadgeRecord; appearance?: ElementPartLook; icon?: ComposedElementIcon };

/**
 * Later spreads win: first the default size, then the variant, then the look of this kind of mark.
 * The icon is merged separately, because a spread would replace it whole; this way a caller's
 * source leaves the variant's other icon fields in place.
 */
const Element = ({ look, appearance, icon }: ElementProps) => {
  const { composedElement } = look.variants[useTextBlockBadgeContext()];
  return (
    <ComposedElement
      {...look.sizes.default.composedElement}
      {...composedElement}
      {...appearance}
      icon={{ ...composedElement.icon, ...appearance?.icon, ...icon }}
    />
  );
};

const Counter = ({ theme: { textBlockBadge: look }, children, large = false }: Themed & { children: number; large?: boolean }) => {
  const variant = useTextBlockBadgeContext();
  // The counter's own appearance is spread last and beats size and variant. The number becomes a
  // string for the label, so 0 is passed on as "0".
  return (
    <Badge.Number
      {...look.sizes[large ? 'large' : 'default'].badge}
      {...look.variants[variant].badge}
      {...look.appearances.counter[variant].badge}
      label={String(children)}
    />
  );
};

const Tooltip = ({ theme: { textBlockBadge: look } }: Themed) => {
  const variant = useTextBlockBadgeContext();
  // A theme may describe a badge, a composed element, both or neither, and what it lacks isn't
  // drawn.
  const { badge, composedElement } = look.appearances.tooltip[variant];
  return (
    <>
      {badge && <Badge.Icon {...look.base.tooltip.badge} {...look.sizes.default.badge} {...look.variants[variant].badge} {...badge} />}
      {composedElement && <Element look={look} appearance={composedElement} />}
    </>
  );
};

/**
 * The caller's icon is merged last here, while Tooltip and Check pass none and take theirs from
 * the theme.
 */
const Icon = ({ theme: { textBlockBadge: look }, icon }: Themed & { icon: ComposedElementIcon }) => (
  <Element look={look} appearance={look.appearances.generic[useTextBlockBadgeContext()].composedElement} icon={icon} />
);

const Check = ({ theme: { textBlockBadge: look } }: Themed) => (
  <Element look={look} appearance={look.appearances.check[useTextBlockBadgeContext()].composedElement} />
);

export const TextBlockBadgeCounter = withBadgeTheme('TextBlockBadge.Counter', Counter);
/** A question mark. */
export const TextBlockBadgeTooltip = withBadgeTheme('TextBlockBadge.Tooltip', Tooltip);
export const TextBlockBadgeIcon = withBadgeTheme('TextBlockBadge.Icon', Icon);
export const TextBlockBadgeCheck = withBadgeTheme('TextBlockBadge.Check', Check);
