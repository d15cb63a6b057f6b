import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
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

const useLook = createLook({
  tvq: { titleAppearance: 'body-100-03', subTitleAppearance: 'microcopy-100-02', boldSubTitleAppearance: 'microcopy-100-04' },
  qx: { titleAppearance: 'subtitle-200-01', subTitleAppearance: 'body-100-01', boldSubTitleAppearance: 'body-100-01' },
} as const);

/** What a drawer with an explanation holds. */
export const DrawerInfoContent = (props: DrawerInfoContentProps) => <DrawerInfoContentCore {...props} {...useLook()} />;
