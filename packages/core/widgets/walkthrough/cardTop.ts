type CardPlace = {
  /** A fixed one. */
  top?: number;
  target?: { top: number; height: number };
  isBelow: boolean;
  gap: number;
  cardHeight: number;
  screen: { height: number; top: number; bottom: number };
};

/** Where a tour's card begins: at its own place, on its side of the target or in the middle, and never under the phone's own bars. */
export const cardTop = ({ top, target, isBelow, gap, cardHeight, screen }: CardPlace): number => {
  const last = screen.height - screen.bottom - cardHeight;
  const fits = (place: number) => place >= screen.top && place <= last;
  const beside = () => {
    if (!target) return (screen.height - cardHeight) / 2;
    const sides = [target.top - cardHeight - gap, target.top + target.height + gap] as const;
    const [own, other] = isBelow ? [sides[1], sides[0]] : sides;
    return !fits(own) && fits(other) ? other : own;
  };
  return Math.max(screen.top, Math.min(top ?? beside(), last));
};
