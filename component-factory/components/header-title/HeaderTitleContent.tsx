/*
 * Lays out the header's row: start side, avatar and title, end side, with bottomContent under it.
 * The middle takes the width that the sides leave, so the title is centred on the screen when both
 * sides are equally wide. Empty areas stand in for absent sides to keep that balance.
 */
import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { Avatar, type AvatarProps } from '#avatar/index.ts';
import { Typography } from '#typography/index.ts';
import { HeaderContent } from './HeaderContent.tsx';
import { HeaderTitleContentArea } from './HeaderTitleContentArea.tsx';
import type { HeaderMiddleContent, HeaderSideContent, HeaderVariant } from './types.ts';
import { useHeaderTitleTheme } from './useHeaderTitleTheme.ts';

export type HeaderTitleContentProps = {
  variant?: HeaderVariant;
  startContent?: HeaderSideContent;
  middleContent?: HeaderMiddleContent;
  endContent?: HeaderSideContent;
  /** Shown before the title, in the theme's size. */
  avatarProps?: Omit<AvatarProps, 'size'>;
  /** Drawn under the row. */
  bottomContent?: ReactNode;
  /** The row grows with its content. */
  dynamicHeight?: boolean;
};

/**
 * May shrink, so a long title gives way to the sides. An empty title gets no header role, which
 * keeps a screen reader from announcing a blank heading.
 */
const Middle = ({ variant, content }: { variant: HeaderVariant; content: HeaderMiddleContent }) => {
  const { size, [variant]: look } = useHeaderTitleTheme();
  return (
    <Box styles={{ ...size.content, alignItems: 'center', flexShrink: 1 }}>
      {content.type === 'custom' ? (
        content.content
      ) : (
        <Typography {...look.title} accessibilityRole={content.title ? 'header' : undefined} textAlign={content.textAlign ?? 'center'}>
          {content.title}
        </Typography>
      )}
    </Box>
  );
};

export const HeaderTitleContent = ({
  variant = 'light',
  startContent,
  middleContent,
  endContent,
  avatarProps,
  bottomContent,
  dynamicHeight = false,
}: HeaderTitleContentProps) => {
  const { container, avatar } = useHeaderTitleTheme().size;
  // A title aligned to the right goes to the end of the row, and the empty area there is left out
  // so that it reaches the edge. Without middleContent this is false, and the empty area stays.
  const isTitleAtEnd = middleContent?.type !== 'custom' && middleContent?.textAlign === 'right';
  return (
    <>
      <Box styles={{ ...container, justifyContent: 'space-between', height: dynamicHeight ? 'auto' : container.height }}>
        {startContent ? <HeaderContent {...startContent} variant={variant} position="start" /> : <HeaderTitleContentArea />}
        <Box styles={{ flex: 1, alignItems: 'center', justifyContent: isTitleAtEnd ? 'flex-end' : 'center', gap: 8 }}>
          {avatarProps && <Avatar {...avatarProps} size={avatar} />}
          {middleContent && <Middle variant={variant} content={middleContent} />}
        </Box>
        {endContent && <HeaderContent {...endContent} variant={variant} position="end" />}
        {!endContent && !isTitleAtEnd && <HeaderTitleContentArea />}
      </Box>
      {bottomContent}
    </>
  );
};
