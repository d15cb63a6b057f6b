/*
 * Puts an avatar together from a picture, its badges and, if `progress` is given, a ring around
 * them. Badges from the caller and from the theme are first brought into one list of floating
 * contents. The picture goes through `AvatarMemo`, so a new drawing of this component with equal
 * properties doesn't draw it again.
 */
import { withTheme, type WithTheme } from '@component-factory/base';
import { toMerged } from 'es-toolkit';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import type { FloatingContent } from '#floating/index.ts';
import { AccountAvatarContent, AnimatedAccountAvatar, AvatarMemo } from './AccountAvatarParts.tsx';
import type { AccountAvatarProps } from './types.ts';

const ThemedAccountAvatar = ({
  theme: { accountAvatar, avatar },
  size = 'medium',
  source,
  content,
  favorite,
  camera,
  moreFloatingPositioners,
  progress,
  duration = 1000,
  ref,
  ...props
}: AccountAvatarProps & { theme: WithTheme<'accountAvatar' | 'avatar'> }) => {
  const side = Math.round(avatar.size[size].size / Math.PI);
  const badge = (anchorOrigin: FloatingContent['anchorOrigin'], element: ComposedElementProps): FloatingContent => ({
    anchorOrigin,
    element: <ComposedElement {...element} sizeOverride={{ width: side, height: side }} />,
  });
  // The theme's element is merged over the given one, so it wins where both set a value, and what
  // only the caller sets, such as a test ID, stays. `visible` is taken out before the rest goes to
  // the element; without it there is no badge.
  const markOf = (name: 'favorite' | 'camera', { visible, ...given }: NonNullable<AccountAvatarProps['favorite']> = {}) =>
    visible ? [badge(accountAvatar[name].anchorOrigin, toMerged(given, accountAvatar[name].element))] : [];

  const badges = [
    ...(moreFloatingPositioners ?? []).map(({ anchorOrigin, contentProps }) => badge(anchorOrigin, contentProps.iconProps)),
    ...markOf('favorite', favorite),
    ...markOf('camera', camera),
  ];
  const picture = <AvatarMemo {...props} size={size} content={source ? { ...content, type: 'image', image: source } : content} />;
  // An empty record counts as progress and draws a ring with the default start and end. Without a
  // ring, `ref` is not attached.
  if (!progress) return <AccountAvatarContent badges={badges}>{picture}</AccountAvatarContent>;
  return (
    <AnimatedAccountAvatar ref={ref} size={size} progress={progress} duration={duration} badges={badges}>
      {picture}
    </AnimatedAccountAvatar>
  );
};

/** An avatar with badges at its corners and a ring that tells the time. */
export const AccountAvatar = withTheme('accountAvatar', 'avatar')(ThemedAccountAvatar);
