import { AurelleIconSet, SolenneIconSet } from '@component-factory/icons';
import { Animations } from '#assets/Animations.ts';
import { Images } from '#assets/Images.tsx';
import { amount, box, button, glyph, icon, link, lottie, type Parts, text } from './parts.ts';

/** What customers can do from the hub, and what stands between its sections. */
export const createServices = ({ by, card, sectionTitle, skeleton, arrows }: Parts) => {
  const wizard = (variant: 'big' | 'xl') => ({
    container: variant === 'big' ? card.default : box({ ...card.default.sx, pv: by('micro', 'nano') }),
    arrow: icon({ icon: { source: arrows.right }, size: 'xSmall', fill: variant === 'xl' ? by(undefined, '#77859F') : undefined }),
    animation: lottie({ animationData: Animations.WizardIcon, loop: false, width: by(32, 40), height: by(32, 40) }),
    title: text({ appearance: by(variant === 'big' ? 'body-200-03' : 'body-100-03', 'subtitle-100-02') }),
    subtitle: text({ appearance: by(variant === 'big' ? 'body-75-02' : 'microcopy-75-02', 'body-100-01') }),
  });
  return {
    actions: {
      title: text(
        by(
          { appearance: 'body-75-06', colorToken: 'interaction-03-100' } as const,
          {
            appearance: 'microcopy-100-07',
            colorToken: 'secondary-light',
          } as const,
        ),
      ),
      list: card.default,
      item: {
        prefix: icon({ sx: { bg: by('color_01.400', 'color_01.500') } }),
        text: text({ numberOfLines: 2 }),
        suffix: icon({ icon: { source: arrows.right } }),
        badge: box({ bg: by(undefined, 'color_02.100') }),
      },
      skeleton: { card: skeleton(130), title: skeleton(18) },
    },
    buttonsCard: {
      primary: { ...button({ size: 'small' }), alone: box({ maxWidth: 190 }) },
      secondary: button({ size: 'small', appearance: 'ghost' }),
    },
    cardWithCta: {
      container: { open: box({ bg: 'color_01.80' }), closed: box({ bg: 'transparent' }) },
      icon: icon({ fill: '#2E3641' }),
      text: text({ appearance: by('body-75-02', 'microcopy-75-01') }),
      tags: { b: text({ appearance: by('body-75-04', 'microcopy-75-02') }) },
    },
    engageCard: {
      container: card,
      icon: icon({ size: 'large' }),
      title: text({ appearance: by('body-100-03', 'microcopy-75-03'), colorToken: by(undefined, 'secondary-light'), numberOfLines: 2 }),
      description: text({ numberOfLines: 2 }),
      amount: { container: box({ zIndex: 9999 }), value: amount({ size: 'xSmall' }) },
      from: text({ appearance: 'microcopy-75-02' }),
      values: by(
        [amount({ size: 'small', fontWeight: 'semiStrong' }), amount({ size: 'xxxSmall', fontWeight: 'semiStrong' })],
        [amount({ size: 'xSmall', fontWeight: 'extraStrong' }), amount({ size: 'xxSmall', fontWeight: 'semiStrong' })],
      ),
      progress: box({ width: '100%' }),
      arrow: icon({
        icon: { source: arrows.right },
        size: 'medium',
        containerShape: 'square',
        ...by({}, { fill: 'color_01.500', sx: { bg: 'color_01.60' } } as const),
      }),
    },
    engageCards: {
      title: { ...sectionTitle, numberOfLines: by(undefined, 1) },
      subtitle: text({ appearance: 'body-75-06', colorToken: 'interaction-03-100', numberOfLines: by(undefined, 1) }),
    },
    faq: {
      container: by({ white: box({ bg: 'color_01.50' }), grey: box({ bg: 'color_01.70' }) }, { white: box({ bg: 'transparent' }) }),
      title: by(
        {
          default: { ...text({ appearance: 'subtitle-200-01' }), tags: { b: text({ appearance: 'subtitle-200-02' }) } },
          big: text({ appearance: 'headline-100-01' }),
        },
        { default: text({ appearance: 'headline-100-03' }) },
      ),
      divider: box({ bg: by('#E9EAF2', '#E8EAEF') }),
      item: { container: box({ p: by(24, 16) }), answer: box(by({ p: 24, pr: 48 }, { p: 16 })) },
      question: text({ appearance: by('body-100-03', 'body-100-02') }),
      answer: text({ appearance: by('body-75-02', 'body-100-01') }),
      link: by(
        link({ size: 'large', endContent: AurelleIconSet.ArrowRight.Outline }),
        link({ size: 'medium', endContent: SolenneIconSet.ArrowRight.Outline, layout: { justifyContent: 'center' } }),
      ),
    },
    htmlToTypography: {
      text: text({ appearance: 'subtitle-100-04' }),
      icon: by(
        glyph(AurelleIconSet.Account.Outline, { size: 'xxSmall', containerShape: 'square', fill: 'color_01.100' }),
        glyph(SolenneIconSet.WalletClose.Outline, { size: 'xxSmall', containerShape: 'square', fill: 'color_01.100' }),
      ),
    },
    /** A section that didn't load. */
    loadingError: {
      icon: by(glyph(AurelleIconSet.WarningCircle.Outline, { size: 'large' }), glyph(SolenneIconSet.Alert.Outline, { size: 'large' })),
      text: text({ appearance: by('body-75-02', 'body-100-01') }),
      button: button({ size: 'small', leftIcon: by(undefined, { source: SolenneIconSet.RefreshChangeSync.Fill }) }),
    },
    wizardCard: { big: wizard('big'), xl: wizard('xl') },
    hubImage: { onErrorImage: Images.HubError },
    hubSpacings: { horizontalSpacing: box({ ph: 'xxxSmall' }), spaceBetweenItems: box({ gap: 'small' }) },
  };
};
