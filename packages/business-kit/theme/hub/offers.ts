import { box, button, icon, type Parts, text } from './parts.ts';

/** From left to right. */
const brandGradient = { angle: 90, colors: [{ value: 'color_02.100' }, { value: 'color_16.100' }] };

/** What the bank offers: banners, products and their catalogues. */
export const createOffers = ({ by, card, sectionTitle, skeleton, arrows }: Parts) => {
  const customizedOffer = (variant: 'dark' | 'light') => {
    const isDark = variant === 'dark';
    const colorToken = isDark ? 'interaction-02-50' : 'primary-light';
    return {
      content: {
        default: box({ bg: isDark ? 'color_01.400' : 'color_01.50' }),
        pressed: box({ bg: isDark ? 'color_01.300' : 'color_01.50' }),
      },
      image: box({ width: '100%', height: 147 }),
      tag: {
        plain: text({ colorToken }),
        gradient: { ...brandGradient, text: text({ colorToken: 'interaction-02-50', textCase: 'upper' }) },
      },
      title: text({ colorToken }),
      text: text({ colorToken }),
      table: { key: text({ colorToken }), value: text({ colorToken }) },
      footer: {
        divider: box({ bg: isDark ? '#6A717C' : '#E7EAEE' }),
        text: text({ colorToken: isDark ? colorToken : 'secondary-light' }),
        button: button({ appearance: 'primary', variant }),
      },
    };
  };
  return {
    bannerCarouselOffer: box({ gap: 'micro', ph: 'xxxSmall' }),
    bannerCrossSelling: {
      container: {
        default: box({ bg: 'white', br: 16, shadow: 'shadow_03' }),
        pressed: box({ bg: 'white', br: 16, shadow: 'shadow_01' }),
      },
      image: box({ width: 116 }),
      subtitle: text({ appearance: 'microcopy-100-06', colorToken: 'interaction-01-100' }),
      title: text({ appearance: 'body-200-02', numberOfLines: 4 }),
      tags: { b: text({ appearance: 'body-200-04' }) },
      button: button({ size: 'small' }),
      skeleton: skeleton(164),
    },
    bannerCustomizedOffer: { dark: customizedOffer('dark'), light: customizedOffer('light'), skeleton: skeleton(378) },
    catalogCategories: {
      section: { grey: box({ bg: 'color_01.70' }), white: box({ bg: 'color_01.50' }) },
      title: sectionTitle,
      button: button({ appearance: 'ghost' }),
      card: {
        container: card,
        prefix: icon({ sizeOverride: { width: 40, height: 40 }, fill: by(undefined, '#000000') }),
        title: text({ appearance: by('body-200-03', 'microcopy-75-03'), colorToken: by(undefined, 'secondary-light'), numberOfLines: 2 }),
        description: text({
          appearance: by('body-75-02', 'subtitle-100-02'),
          colorToken: by('interaction-03-100', undefined),
          numberOfLines: 2,
        }),
        badge: box({ bg: 'color_02.100' }),
        arrow: icon({
          icon: { source: arrows.right },
          sizeOverride: by({ width: 32, height: 32 }, { width: 24, height: 24 }),
          fill: by(undefined, '#77859F'),
        }),
      },
      wizardBox: box({ mt: 'small' }),
    },
    productCard: {
      container: { default: { sx: { ...card.default.sx, width: 295 } }, pressed: { sx: { ...card.pressed.sx, width: 295 } } },
      image: box({ width: '100%', height: 126 }),
      tag: by(brandGradient, box({ bg: 'color_01.100' })),
      label: text({ appearance: 'microcopy-75-02' }),
      title: text({ appearance: by('subtitle-100-03', 'headline-100-05') }),
      table: { key: text({ appearance: 'body-75-02' }), value: text({ appearance: 'body-75-04', textAlign: 'end' }) },
      divider: box({ bg: '#E7EAEE' }),
      button: button({ appearance: 'primary', variant: 'light', fullWidth: true, size: by(undefined, 'medium') }),
    },
    productCatalogs: { title: sectionTitle, skeleton: skeleton(500, 295, 16), wizardBox: box({ mt: 'small' }) },
    seeAllCard: {
      container: box({ width: 295, bg: by(undefined, '#F5F8F9') }),
      gradient: by([{ value: 'color_01.70' }, { value: 'color_01.50' }], undefined),
      text: text(
        by({ appearance: 'subtitle-100-02', textAlign: 'start' } as const, { appearance: 'body-200-05', textAlign: 'center' } as const),
      ),
      tags: { b: text({ appearance: by('subtitle-100-04', 'body-200-05') }) },
      button: button({ appearance: 'primary', variant: 'light', size: 'medium' }),
    },
  };
};
