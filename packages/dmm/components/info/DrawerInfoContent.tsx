import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { DmmNavigationListItem } from './DmmNavigationListItem.tsx';
import { InfoIconTooltip } from './InfoIconTooltip.tsx';

export interface DrawerInfoContentProps {
  title?: string;
  /** A text may hold "b" tags. */
  subTitle?: ReactNode;
  content?: ReactNode;
}

type CoreProps = DrawerInfoContentProps & Record<'titleAppearance' | 'subTitleAppearance' | 'boldSubTitleAppearance', TypographyAppearance>;

const DrawerInfoContentCore = ({ title, subTitle, content, ...look }: CoreProps) => {
  const { colorPalette, spacing } = useDesignSystemTheme();
  return (
    <DmmNavigationListItem
      startContent={{ content: <InfoIconTooltip />, containerProps: { alignSelf: 'flex-start' } }}
      middleContent={{
        containerProps: { flexDirection: 'column', alignItems: 'flex-start' },
        content: (
          <>
            <Typography appearance={look.titleAppearance} styles={{ color: colorPalette.color_01[500], marginBottom: spacing.s6 }}>
              {title}
            </Typography>
            {typeof subTitle === 'string' ? (
              <Box styles={{ flexDirection: 'column', marginBottom: spacing.s6 }}>
                <ComposableTypography
                  text={subTitle}
                  baseProps={{ appearance: look.subTitleAppearance }}
                  tags={{ b: { appearance: look.boldSubTitleAppearance } }}
                />
              </Box>
            ) : (
              subTitle
            )}
            {content}
          </>
        ),
      }}
    />
  );
};

const DrawerInfoContentTvq = (props: DrawerInfoContentProps) => (
  <DrawerInfoContentCore
    {...props}
    titleAppearance="body-100-03"
    subTitleAppearance="microcopy-100-02"
    boldSubTitleAppearance="microcopy-100-04"
  />
);
const DrawerInfoContentQx = (props: DrawerInfoContentProps) => (
  <DrawerInfoContentCore
    {...props}
    titleAppearance="subtitle-200-01"
    subTitleAppearance="body-100-01"
    boldSubTitleAppearance="body-100-01"
  />
);

/** What a drawer with an explanation holds. */
export const DrawerInfoContent = withMultiApp({ tvq: DrawerInfoContentTvq, qx: DrawerInfoContentQx });
