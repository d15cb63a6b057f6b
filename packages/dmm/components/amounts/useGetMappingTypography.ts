import type { TypographyAppearance } from '@component-factory/base';
import { createMultiAppHook } from '@vantor/core/screen-kit';

const firstBrand = {
  'subtitle-200-04': 'subtitle-200-04',
  'microcopy-100-06': 'microcopy-100-06',
  'body-75-03': 'body-75-03',
  'subtitle-100-04': 'subtitle-100-04',
  'headline-100-02': 'headline-100-02',
  'body-100-03': 'body-100-03',
  'body-75-02': 'body-75-02',
  'subtitle-200-05': 'subtitle-200-05',
  'body-100-03-2': 'body-100-03',
  'body-75-02-2': 'body-75-02',
} as const;

type MappedTypography = Readonly<Record<keyof typeof firstBrand, TypographyAppearance>>;

const secondBrand: MappedTypography = {
  'subtitle-200-04': 'subtitle-200-01',
  'microcopy-100-06': 'microcopy-75-03',
  'body-75-03': 'microcopy-100-02',
  'subtitle-100-04': 'subtitle-200-01',
  'headline-100-02': 'headline-75-02',
  'body-100-03': 'body-100-02',
  'body-75-02': 'body-100-01',
  'subtitle-200-05': 'subtitle-200-01',
  'body-100-03-2': 'body-100-06',
  'body-75-02-2': 'microcopy-100-01',
};

/** Text styles by their names in the first brand; two of them have a second name, which the other brand writes otherwise. */
export const useGetMappingTypography = createMultiAppHook<[], MappedTypography>({ tvq: () => firstBrand, qx: () => secondBrand });
