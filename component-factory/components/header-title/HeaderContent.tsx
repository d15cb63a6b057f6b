/*
 * Draws one side of the header in one of two ways. Custom content is placed in an area that takes
 * the press itself; otherwise the press goes to an icon button inside the area.
 */
import { IconButton } from '#icon-button/index.ts';
import { HeaderTitleContentArea } from './HeaderTitleContentArea.tsx';
import type { HeaderSideContent, HeaderVariant } from './types.ts';
import { useActionLabels } from './useActionLabels.ts';
import { useHeaderTitleTheme } from './useHeaderTitleTheme.ts';

type HeaderContentProps = HeaderSideContent & { variant: HeaderVariant; position: 'start' | 'end' };

/** The content at one side of the header. */
export const HeaderContent = ({ variant, position, onPress, testID, accessibility, sx, ...side }: HeaderContentProps) => {
  const { default: icons } = useHeaderTitleTheme()[variant];
  const labels = useActionLabels();
  if (side.type === 'custom') {
    return (
      <HeaderTitleContentArea onPress={onPress} testID={testID} sx={sx}>
        {side.content}
      </HeaderTitleContentArea>
    );
  }
  // The position picks icon and label together: start means back, end means close.
  const [icon, accessibilityLabel] = position === 'start' ? [icons.startIcon, labels.back] : [icons.endIcon, labels.close];
  // A caller's svg replaces the icon's source while the theme's other icon props stay. The default
  // label is then dropped, since back or close might misname it, so the caller has to give one.
  const ownIcon = side.type === 'svg' ? side.content.source : undefined;
  return (
    <HeaderTitleContentArea testID={testID} sx={sx}>
      <IconButton
        {...icon}
        iconSource={ownIcon ?? icon.iconSource}
        variant={variant}
        onPress={onPress}
        accessibility={ownIcon ? accessibility : { accessibilityLabel, ...accessibility }}
      />
    </HeaderTitleContentArea>
  );
};
