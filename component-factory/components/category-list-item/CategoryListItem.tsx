import { Box, type CategoryListRecord, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode } from 'react';
import { List } from '#list/index.ts';
import { ProgressBar, type ProgressBarProps } from '#progress-bar/index.ts';
import { RoundIcon, type RoundIconProps } from '#round-icon/index.ts';
import { ListRow, type ListRowProps, TextPair, type TextPairContent } from '#row-parts/index.ts';
import { Skeleton } from '#skeleton/index.ts';

type Texts = TextPairContent & { containerProps?: StyleRecord };
type EndContent = ({ type?: undefined } & Texts) | { type: 'custom'; content?: ReactNode };

export type CategoryListItemProps = ListRowProps & {
  startContent?: RoundIconProps;
  /** Its container's styles stand in place of the theme's, as do those of the second row. */
  middleContent?: Texts;
  endContent?: EndContent;
  progressBarProps?: ProgressBarProps;
  /** Of a second row. */
  middleContentBottom?: Texts;
  endContentBottom?: EndContent;
  /** Below all the rest. */
  bottomRowMessage?: Texts;
  /** Shows bones in place of the icon and texts that are given. */
  loading?: boolean;
};

type Size = CategoryListRecord['item']['size'];

const Middle = ({ texts, look, loading }: { texts: Texts; look: Size['middleContent']; loading: boolean }) => (
  <List.Content {...(texts.containerProps ?? look.containerProps)}>
    {loading ? (
      <>
        {texts.title && <Skeleton {...look.loading.title} maxWidth="100%" />}
        {texts.description && <Skeleton {...look.loading.description} maxWidth="100%" />}
      </>
    ) : (
      <TextPair {...texts} look={look} />
    )}
  </List.Content>
);

type AsideProps = { content: EndContent; look: Size['endContent']; side: 'flex-start' | 'flex-end'; loading: boolean };

const Aside = ({ content, look, side, loading }: AsideProps) => {
  if (loading) return <Skeleton {...look.loading.content} />;
  if (content.type === 'custom') return content.content;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: side, flex: 1, ...content.containerProps }}>
      <TextPair {...content} look={look} />
    </Box>
  );
};

const Item = ({
  theme,
  startContent,
  middleContent,
  endContent,
  progressBarProps,
  middleContentBottom,
  endContentBottom,
  bottomRowMessage,
  loading = false,
  ...row
}: CategoryListItemProps & { theme: WithTheme<'categoryList'> }) => {
  const { size } = theme.categoryList.item;
  const end = (content?: EndContent) =>
    content && (
      <List.Content {...size.endContent.containerProps}>
        <Aside content={content} look={size.endContent} side="flex-end" loading={loading} />
      </List.Content>
    );
  const icon = startContent && (
    <List.Content {...size.startContent.containerProps}>
      <RoundIcon {...startContent} />
    </List.Content>
  );
  return (
    <ListRow {...row} look={size}>
      <List.Content flexGrow={1} flexShrink={1} alignItems="center">
        {icon && loading ? <Skeleton {...size.startContent.loading.icon} /> : icon}
        <List.Content flexGrow={1} flexShrink={1} flexDirection="column">
          <Box>
            {middleContent && <Middle texts={middleContent} look={size.middleContent} loading={loading} />}
            {end(endContent)}
          </Box>
          {progressBarProps && (
            <Box styles={size.progressBar.containerProps}>
              <ProgressBar {...progressBarProps} />
            </Box>
          )}
          {(middleContentBottom || endContentBottom) && (
            <Box styles={size.bottomContent.containerProps}>
              {middleContentBottom && <Middle texts={middleContentBottom} look={size.middleContentBottom} loading={loading} />}
              {end(endContentBottom)}
            </Box>
          )}
          {bottomRowMessage && (
            <Box styles={{ alignItems: 'flex-start', justifyContent: 'flex-start' }}>
              <List.Content {...size.middleContentBottom.containerProps}>
                <Aside content={bottomRowMessage} look={size.endContent} side="flex-start" loading={loading} />
              </List.Content>
            </Box>
          )}
        </List.Content>
      </List.Content>
    </ListRow>
  );
};

/** The row of a category: an icon, texts at both ends, a progress bar and a second row. */
export const CategoryListItem = withTheme('categoryList')(Item);
