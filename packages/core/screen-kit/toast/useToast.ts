/*
 * Gives each toast the shape of the running brand before the design system shows it. Each brand's
 * hook hands `useShapedToast` a function that reworks the props. Only `show` is replaced; the rest
 * of the design system's toast passes through.
 */
import { pxToNumber, ScreenHelper, useHandler } from '@component-factory/base';
import { type ToastContextValue, type ToastProps, useToast as useDesignSystemToast } from '@component-factory/components';
import { createMultiAppHook, useDesignSystemTheme } from '#screen-kit/brand/index.ts';

const ROUND = 90;

/** The toast of the design system, whose `show` first gives a toast the brand's shape. */
const useShapedToast = (shape: (props: ToastProps) => ToastProps): Partial<ToastContextValue> & Pick<ToastContextValue, 'show'> => {
  const toast = useDesignSystemToast();
  // The shapes destructure their argument, so a call without props has to become an empty object.
  const show = useHandler((props: ToastProps = {}) => toast.show?.(shape(props)));
  return { ...toast, show };
};

const useToastTvq = () => {
  const { spacing } = useDesignSystemTheme();
  // The order of the spread decides: a caller's `maxWidth` replaces the default, but its
  // `borderRadius` never survives.
  return useShapedToast(({ containerStyles, ...props }) => ({
    ...props,
    containerStyles: { maxWidth: ScreenHelper.clientWidth - pxToNumber(spacing.s8), ...containerStyles, borderRadius: ROUND },
  }));
};

/** The second brand's toast has a single text. */
const useToastQx = () => {
  const { borderRadius, spacing } = useDesignSystemTheme();
  // The title wins when both texts are given; an empty title falls back to the description.
  return useShapedToast(({ containerStyles, title, description, ...props }) => ({
    ...props,
    description: title || description,
    containerStyles: { ...containerStyles, borderRadius: borderRadius.micro, padding: spacing.s4 },
  }));
};

export const useToast = createMultiAppHook({ tvq: useToastTvq, qx: useToastQx });
