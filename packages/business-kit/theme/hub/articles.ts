import { Images as AurelleImages } from '@component-factory/theme-aurelle';
import { Images as SolenneImages } from '@component-factory/theme-solenne';
import { box, button, type Parts, text } from './parts.ts';

/** Articles: their cards, a strip and a list of them, and one to read. */
export const createArticles = ({ by, card, sectionTitle, skeleton, arrows }: Parts) => ({
  articleCard: {
    container: card,
    vertical: {
      container: box({ width: 227, height: 240, flexDirection: 'column' }),
      image: box({ width: '100%', height: 128 }),
      gradient: [
        { value: 'color_01.400', opacity: 60 },
        { value: 'color_01.400', opacity: 10 },
      ],
    },
    horizontal: {
      container: box({ width: '100%', height: 147, flexDirection: 'row' }),
      image: box({ width: 116, height: '100%' }),
    },
    tag: {
      container: box({ bg: by('transparent', 'color_01.70') }),
      text: text({ appearance: by('microcopy-75-07', 'body-100-07') }),
    },
    title: text({ appearance: by('body-100-03', 'subtitle-100-02'), numberOfLines: 2 }),
    readingTime: text({ appearance: by('microcopy-75-02', 'microcopy-75-06') }),
  },
  articleList: {
    title: text({ appearance: 'headline-100-01' }),
    subtitle: text({ appearance: 'body-100-02' }),
    button: button({ appearance: 'ghost', size: 'medium', rightIcon: { source: arrows.down } }),
  },
  articlePage: {
    container: box(by({}, { bg: 'color_16.60', height: 800 } as const)),
    image: box({ width: '100%', height: 300 }),
    replacementImage: by(AurelleImages.ImgDisplay1, SolenneImages.AvatarLady),
    title: text({ appearance: by('subtitle-200-01', 'headline-300-01') }),
    readingTime: text({ appearance: by('microcopy-75-02', 'microcopy-75-06') }),
    divider: box({ bg: '#E9EAF2' }),
    tags: { b: text({ appearance: 'body-100-04' }) },
    tag: text({ appearance: by('microcopy-75-07', 'body-100-07') }),
  },
  articles: { title: sectionTitle, button: button({ appearance: 'ghost' }), skeleton: skeleton(240, 227, 16) },
});
