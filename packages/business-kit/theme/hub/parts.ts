import type { ElementSizeKey, FontWeightKey, IconForm, SxRecord } from '@component-factory/base';
import type {
  ButtonProps,
  ComposedElementProps,
  IconButtonProps,
  LinkProps,
  LottieProps,
  TypographyProps,
} from '@component-factory/components';
import { AurelleIconSet, SolenneIconSet } from '@component-factory/icons';

/** Takes the first brand's value or the second's: a record is written once for both. */
export type ByBrand = <First, Second>(first: First, second: Second) => First | Second;

// Each says what the kit's components draw with the properties.
export const text = (props: TypographyProps) => props;
export const box = (sx: SxRecord) => ({ sx });
export const icon = (props: ComposedElementProps) => props;
export const button = (props: ButtonProps) => props;
export const iconButton = (props: IconButtonProps) => props;
export const link = (props: LinkProps) => props;
export const lottie = (props: LottieProps) => props;
export const amount = (props: { size: ElementSizeKey; fontWeight?: FontWeightKey }) => props;

export const glyph = (source: IconForm, more?: Omit<ComposedElementProps, 'icon'>) => icon({ ...more, icon: { source } });

/** What the brands' cards, titles and arrows look like everywhere in the hub. */
export const createParts = (by: ByBrand) => {
  const { NavDown, NavRight, NavUp } = AurelleIconSet;
  const { ChevronDown, ChevronRight, ChevronUp } = SolenneIconSet;
  const corner = by(16, 12);
  return {
    by,
    card: {
      default: box({
        bg: 'color_01.50',
        ...by(
          { br: 'xxxSmall', borderStyle: 'solid', borderWidth: 1, borderColor: 'color_01.80' } as const,
          {
            br: 'mini',
            shadow: 'shadow_02',
          } as const,
        ),
      }),
      pressed: box(
        by(
          { br: 'xxxSmall', borderStyle: 'solid', borderWidth: 2, borderColor: 'color_01.90', bg: 'color_01.70' } as const,
          {
            br: 'mini',
            shadow: 'shadow_02',
            bg: 'color_01.50',
          } as const,
        ),
      ),
    },
    sectionTitle: text({ appearance: by('subtitle-200-01', 'headline-100-03') }),
    skeleton: (height: number, width: number | '100%' = '100%', borderRadius = corner) => ({ height, width, borderRadius }),
    arrows: {
      right: by(NavRight.Outline, ChevronRight.Outline),
      down: by(NavDown.Outline, ChevronDown.Outline),
      up: by(NavUp.Outline, ChevronUp.Outline),
    },
  };
};
export type Parts = ReturnType<typeof createParts>;
