import type { BoxProps, ButtonAppearance, ElementSizeKey, StyleRecord, SurfaceVariant } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { ComposedElementIcon } from '#composed-element/index.ts';
import type { LottieProps } from '#lottie/index.ts';

type Look = {
  appearance?: ButtonAppearance;
  /** The surface that the button stands on. */
  variant?: SurfaceVariant;
  /** A size that the brand lacks takes the nearest. */
  size?: ElementSizeKey;
};

/** As large as the theme says unless told. */
export type ButtonIcon = Pick<ComposedElementIcon, 'source' | 'customSvgSize'>;

export type ButtonProps = Look &
  Pick<BoxProps, 'disabled' | 'testID' | 'accessibility' | 'ref'> & {
    /** As wide as the container, up to the theme's width for buttons. */
    fixedWidth?: boolean;
    /** As wide as the container. */
    fullWidth?: boolean;
    onPress?: (event?: GestureResponderEvent) => void;
    leftIcon?: ButtonIcon;
    rightIcon?: ButtonIcon;
    /** An animation after the label; an empty record is none. */
    endContentAnimation?: Pick<LottieProps, 'animationData' | 'loop'>;
    uppercase?: boolean;
    styles?: StyleRecord;
    /** What a phone draws otherwise. */
    native?: Look;
    /** For web pages only. */
    web?: object;
    children?: ReactNode;
  };
