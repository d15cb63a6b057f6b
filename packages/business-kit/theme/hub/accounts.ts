import { AurelleIconSet, SolenneIconSet } from '@component-factory/icons';
import { Images } from '#assets/Images.tsx';
import { amount, box, button, glyph, icon, iconButton, link, type Parts, text } from './parts.ts';

const SMALL = { width: 24, height: 24 };

/** The customer's accounts, and the page's head with their sum. */
export const createAccounts = ({ by, card, skeleton, arrows }: Parts) => ({
  ghostAccountCard: {
    container: {
      default: box({ borderWidth: 1, borderStyle: 'dashed', borderColor: by('color_01.90', 'color_01.80') }),
      pressed: box({
        borderWidth: 1,
        borderStyle: 'dashed',
        borderColor: by('color_01.90', 'color_01.80'),
        bg: by('#E7EAEE', 'transparent'),
      }),
    },
    avatar: icon({ size: 'xLarge' }),
    title: text({ numberOfLines: 2 }),
    description: text({ numberOfLines: 3 }),
    button: button({ size: by('small', 'xSmall') }),
  },
  header: {
    bar: {
      overlay: { variant: 'light', blur: true },
      title: text({ appearance: 'microcopy-100-03' }),
      more: iconButton({
        iconSource: by(AurelleIconSet.NavMoreV.Outline, SolenneIconSet.MobileVerticalDots.Outline),
        size: 'xSmall',
        appearance: 'primary-400',
      }),
      close: iconButton({
        iconSource: by(AurelleIconSet.NavClose.Outline, SolenneIconSet.Close.Outline),
        size: 'xSmall',
        appearance: 'primary-400',
      }),
    },
    gradient: { angle: 180, colors: [{ value: 'color_01.50' }, { value: 'color_01.70' }] },
    title: text({ appearance: by('headline-100-01', 'headline-300-03') }),
    titleLink: link({ appearance: by('secondary', 'primary'), variant: 'light' }),
    amountTitle: text({ appearance: 'body-75-02' }),
    amount: amount(by({ size: 'xLarge', fontWeight: 'semiStrong' } as const, { size: 'large', fontWeight: 'extraStrong' } as const)),
    privacy: amount({ size: by('small', 'large') }),
    amountLink: link({ appearance: by('secondary', 'primary'), variant: 'light' }),
    insight: box({ mt: 'small' }),
    skeleton: skeleton(30, 300),
  },
  walletCard: {
    container: card,
    avatar: icon({ size: 'xLarge' }),
    label: text({ appearance: 'microcopy-75-02' }),
    title: text({ appearance: 'body-100-03', numberOfLines: 1 }),
    details: text({ appearance: 'body-75-02' }),
    privacy: amount({ size: by('xSmall', 'medium') }),
    lock: by(glyph(AurelleIconSet.Lock.Outline), glyph(SolenneIconSet.Lock.Outline)),
    progress: box({ width: '100%' }),
    expand: icon({
      icon: { source: by(Images.Expand, arrows.down) },
      sizeOverride: SMALL,
      containerShape: by('round', 'square'),
      sx: { bg: by('color_01.70', 'color_01.60') },
    }),
    collapse: icon({
      icon: { source: by(Images.Expanded, arrows.up) },
      sizeOverride: SMALL,
      containerShape: by('round', 'square'),
      sx: { bg: by('color_01.70', 'color_01.60') },
    }),
    divider: box({ bg: '#E9EAF2' }),
    hiddenBalance: text({ appearance: 'body-75-02' }),
    extraInformation: text({ appearance: 'microcopy-75-02' }),
    extraIcons: { icon: icon({ size: 'xSmall' }), label: text({ appearance: 'microcopy-75-02' }) },
    tag: text({ appearance: 'microcopy-75-07' }),
    seeDetails: link({ size: 'medium' }),
    badge: by(glyph(AurelleIconSet.Travel.Fill), glyph(SolenneIconSet.OthersActiveJourney.Outline, { sx: { bg: 'color_01.500' } })),
  },
  wallet: {
    title: text({ appearance: 'body-75-06', colorToken: 'secondary-light' }),
    button: button({ appearance: 'outline', size: 'small' }),
    iconClose: icon({ icon: { source: arrows.down }, sizeOverride: { width: 20, height: 20 } }),
    iconOpen: icon({ icon: { source: arrows.up }, sizeOverride: { width: 20, height: 20 } }),
    skeleton: skeleton(105, '100%', 16),
  },
});
