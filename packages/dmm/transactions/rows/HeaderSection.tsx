import type { TypographyAppearance, TypographyColorToken } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';

interface HeaderSectionProps {
  separator: string;
}

interface BrandProps {
  appearance: TypographyAppearance;
  colorToken: TypographyColorToken;
}

const HeaderSectionCore = ({ separator, ...look }: HeaderSectionProps & BrandProps) => (
  <Typography {...look} sx={{ pl: 's7', pt: 's6', pb: 's4' }}>
    {separator}
  </Typography>
);
const HeaderSectionTvq = (props: HeaderSectionProps) => (
  <HeaderSectionCore {...props} appearance="microcopy-100-04" colorToken="secondary-light" />
);
const HeaderSectionQx = (props: HeaderSectionProps) => (
  <HeaderSectionCore {...props} appearance="microcopy-100-02" colorToken="primary-light" />
);

/** Names the day of the transactions below it. */
export const HeaderSection = withMultiApp({ tvq: HeaderSectionTvq, qx: HeaderSectionQx });
