import type { TypographyAppearance } from '@component-factory/base';
import { leaveHeight, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import type { HistorySection } from './entries.ts';

const useLook = createLook<Record<'title' | 'subtitle', TypographyAppearance>>({
  tvq: { title: 'microcopy-100-08', subtitle: 'microcopy-50-05' },
  qx: { title: 'microcopy-75-02', subtitle: 'microcopy-75-01' },
});

/** When a conversation began, and on which phone. */
export const HistoryDataInfo = ({ title, subtitle }: HistorySection) => {
  const look = useLook();
  return (
    <Typography appearance={look.title} textAlign="center">
      {title} <Typography {...leaveHeight({ appearance: look.subtitle })}>{subtitle}</Typography>
    </Typography>
  );
};
