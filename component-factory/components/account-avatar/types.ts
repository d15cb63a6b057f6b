import type { ImageSource } from '@component-factory/base';
import type { Ref } from 'react';
import type { AvatarProps } from '#avatar/index.ts';
import type { Progress } from '#circular-progress-bar/index.ts';
import type { ComposedElementProps } from '#composed-element/index.ts';
import type { AnchorOrigin } from '#floating/index.ts';

/** A badge of the theme, which decides about its icon and colours. */
type Mark = ComposedElementProps & { visible?: boolean };

export type AccountAvatarHandle = {
  /** Runs the ring again from its start. */
  resetProgress: () => void;
};

export type AccountAvatarProps = AvatarProps & {
  /** A picture or glyph; wins over `content`. */
  source?: ImageSource;
  favorite?: Mark;
  camera?: Mark;
  moreFloatingPositioners?: readonly { anchorOrigin: AnchorOrigin; contentProps: { iconProps: ComposedElementProps } }[];
  /** Draws a ring around the avatar, which by default empties. */
  progress?: Progress;
  /** Of the ring's run, in milliseconds. */
  duration?: number;
  ref?: Ref<AccountAvatarHandle>;
};
