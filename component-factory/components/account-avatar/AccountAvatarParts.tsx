/*
 * Holds the layers around an avatar's picture: the badges, and a ring that encloses picture and
 * badges together. The ring's own handle stays inside; the outside gets `resetProgress`, and the
 * same function runs when the start changes.
 */
import { useValueChangeReaction, withTheme, type WithTheme } from '@component-factory/base';
import { isEqual } from 'es-toolkit';
import { memo, type ReactNode, useImperativeHandle, useRef } from 'react';
import { Avatar } from '#avatar/index.ts';
import { CircularProgressBar, type CircularProgressBarHandle } from '#circular-progress-bar/index.ts';
import { type FloatingContent, FloatingPositioner } from '#floating/index.ts';
import type { AccountAvatarProps } from './types.ts';

/** Keeps a picture from being drawn anew together with its ring or its row. */
export const AvatarMemo = memo(Avatar, isEqual);

type ContentProps = { badges: readonly FloatingContent[]; children: ReactNode };

/**
 * Without badges the children stand bare. Going from none to some puts a new parent around them,
 * so React mounts the picture anew.
 */
export const AccountAvatarContent = ({ badges, children }: ContentProps) =>
  badges.length > 0 ? <FloatingPositioner floatingContent={badges}>{children}</FloatingPositioner> : children;

type RingProps = Required<Pick<AccountAvatarProps, 'size' | 'progress' | 'duration'>> & Pick<AccountAvatarProps, 'ref'> & ContentProps;

const Ring = ({
  theme: { accountAvatar, core },
  size,
  progress: { start = 100, end = 0 },
  duration,
  ref,
  ...content
}: RingProps & { theme: WithTheme<'accountAvatar'> }) => {
  const ring = useRef<CircularProgressBarHandle>(null);
  const resetProgress = () => ring.current?.start({ progress: { start } });
  // Without a dependency list the handle is renewed at each drawing, so a reset from outside uses
  // the latest start.
  useImperativeHandle(ref, () => ({ resetProgress }));
  // Doesn't react to the first drawing, so the bar's own first run isn't started twice.
  useValueChangeReaction(start, resetProgress); // the ring follows the end by itself

  const side = core.elementSize[size].container;
  // Both are shares of the avatar's side: with a side of 40, a size factor of 0.2 gives a ring of
  // 48. Left out, the ring is as large as the avatar and has no thickness.
  const { multiplyFactorySize = 0, multiplyFactoryThickness = 0 } = accountAvatar.circularProgressBar ?? {};
  return (
    <CircularProgressBar
      ref={ring}
      progress={{ start, end }}
      duration={duration}
      backgroundColor="transparent"
      size={side + side * multiplyFactorySize}
      thickness={side * multiplyFactoryThickness}
    >
      <AccountAvatarContent {...content} />
    </CircularProgressBar>
  );
};

export const AnimatedAccountAvatar = withTheme('accountAvatar')(Ring);
