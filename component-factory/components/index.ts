export {
  BaseCard,
  type BaseCardProps,
  type CardAction,
  FeedbackCard,
  FeedbackCardIcon,
  type FeedbackCardProps,
} from './base-card/index.ts';
export { Button, type ButtonProps } from './button/index.ts';
export {
  CircularProgressBar,
  type CircularProgressBarEvents,
  type CircularProgressBarHandle,
  type CircularProgressBarProps,
  type Progress,
} from './circular-progress-bar/index.ts';
export {
  ComposableTypography,
  composableTypography,
  type ComposableTypographyProps,
  escapeMarkup,
  isomorphicLineBreakElement,
  tagCreator,
  type TagEntry,
  type Tags,
} from './composable-typography/index.ts';
export { Compose, type ComposeProps } from './compose/index.ts';
export {
  ComposedElement,
  type ComposedElementIcon,
  type ComposedElementProps,
  useResponsiveComposedElementSx,
} from './composed-element/index.ts';
export { DividerLine, type DividerLineProps } from './divider-line/index.ts';
export {
  type AnchorOrigin,
  ContentArea,
  ContentElement,
  type FloatingContent,
  FloatingPositioner,
  Sticker,
  type StickerProps,
} from './floating/index.ts';
export {
  HeaderContainer,
  HeaderContent,
  type HeaderMiddleContent,
  type HeaderSideContent,
  HeaderTitle,
  HeaderTitleContentArea,
  type HeaderTitleProps,
  useActionLabels,
} from './header-title/index.ts';
export { IconButton, type IconButtonProps } from './icon-button/index.ts';
export { ImageBackground, type ImageBackgroundProps } from './image-background/index.ts';
export { type GradientColor, LinearGradient, type LinearGradientProps, useLinearGradientColors } from './linear-gradient/index.ts';
export { Loader, type LoaderProps } from './loader/index.ts';
export { Lottie, LottieConstants, type LottieProps } from './lottie/index.ts';
export {
  AnimatedPortal,
  type AnimatedPortalProps,
  BaseModal,
  type BaseModalProps,
  type PortalAnimation,
  type PortalEvents,
} from './modal-frame/index.ts';
export { MountOpacity } from './mount-opacity/index.ts';
export { Overlay, type OverlayProps, useOverlayTheme } from './overlay/index.ts';
export { Paper, PaperContent, type PaperContentProps, type PaperProps } from './paper/index.ts';
export { SafeComponent } from './safe-component/index.ts';
export {
  Toast,
  ToastConstants,
  type ToastContextValue,
  ToastInterface,
  type ToastProps,
  ToastProvider,
  type ToastState,
  type ToastVisibility,
  useToast,
} from './toast/index.ts';
export {
  FontFamilyNative,
  toAlignment,
  Typography,
  type TypographyAlignment,
  TypographyBase,
  type TypographyHandle,
  TypographyHighlight,
  type TypographyProps,
} from './typography/index.ts';
