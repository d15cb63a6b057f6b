/*
 * Picks the frame around the header's content: the themed container, or a clipped box with a blur
 * behind the content. Both frames take the same place and draw the same HeaderTitleContent, so the
 * choice affects what lies behind the row.
 */
import { absoluteFillStyle, BlurView, Box, type StyleRecord, type WithTheme, withTheme } from '@component-factory/base';
import { HeaderContainer } from './HeaderContainer.tsx';
import { HeaderTitleContent, type HeaderTitleContentProps } from './HeaderTitleContent.tsx';

export type HeaderTitleProps = HeaderTitleContentProps &
  Pick<StyleRecord, 'position' | 'top' | 'right' | 'bottom' | 'left'> & {
    enableShadow?: boolean;
    /** Blurs what lies behind, in place of a background. */
    enableBlur?: boolean;
    disableBackground?: boolean;
  };

/** The header of a screen: a row with a content at each side and one in the middle. */
export const HeaderTitle = withTheme('headerTitle')(({
  theme,
  enableShadow = false,
  enableBlur = false,
  disableBackground,
  position = 'relative',
  top = 0,
  right = 0,
  bottom,
  left = 0,
  ...content
}: HeaderTitleProps & { theme: WithTheme<'headerTitle'> }) => {
  const place = { position, top, right, bottom, left };
  // disableBackground matters just on this path; the blurred box below sets no background.
  if (!enableBlur) {
    return (
      <HeaderContainer variant={content.variant} disableBackground={disableBackground} enableShadow={enableShadow} additionalStyles={place}>
        <HeaderTitleContent {...content} />
      </HeaderContainer>
    );
  }
  // The variant may still be undefined here, as its default is otherwise set further down, so
  // 'light' is repeated for the lookup.
  const { containerShadow } = theme.headerTitle[content.variant ?? 'light'];
  // The blur fills the box and precedes the content, which is therefore drawn over it.
  return (
    <Box
      styles={{
        ...(enableShadow && containerShadow),
        ...place,
        position: 'relative',
        overflow: 'hidden',
        width: '100%',
        flexDirection: 'column',
      }}
    >
      <BlurView type="light" styles={absoluteFillStyle} />
      <HeaderTitleContent {...content} />
    </Box>
  );
});
