import type { ChatBalloonAppearance, ChatBalloonVariant, StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { LottieProps } from '#lottie/index.ts';

export type ChatBalloonProps = {
  /** An element is drawn in the balloon's text style. */
  text?: ReactNode;
  /** Views in place of the text: on phones they would hang out of its lines, which have a height of their own. */
  children?: ReactNode;
  /** Shows an animation in place of the text. */
  typing?: boolean;
  /** That of the theme when absent. */
  typingAnimation?: LottieProps['animationData'];
  /** Who speaks. */
  variant?: ChatBalloonVariant;
  /** On which side it stands, and whether it follows another of the same side. */
  appearance?: ChatBalloonAppearance;
  /** Styles of the row around the balloon. */
  containerStyle?: StyleRecord;
};
