export { AccordionItem, type AccordionItemProps, Collapsible } from './accordion-item/index.ts';
export { AccountAvatar, type AccountAvatarHandle, type AccountAvatarProps } from './account-avatar/index.ts';
export {
  type AccountBalance,
  AccountListItem,
  type AccountListItemProps,
  type AccountListTextProps,
  BalanceAmount,
  BalanceCurrency,
  IconToShowBalance,
  MiddleContentText,
  TextHiddenBalance,
} from './account-list-item/index.ts';
export { Alert, type AlertProps, AlertSimple, type AlertSimpleProps } from './alert/index.ts';
export { Animation, type AnimationEasing, type AnimationProps, type AnimationTarget, toEasing } from './animation/index.ts';
export { ArcChart, type ArcChartProps } from './arc-chart/index.ts';
export { Avatar, type AvatarContent, type AvatarProps } from './avatar/index.ts';
export { Badge } from './badge/index.ts';
export {
  BaseCard,
  type BaseCardProps,
  type CardAction,
  FeedbackCard,
  FeedbackCardIcon,
  type FeedbackCardProps,
} from './base-card/index.ts';
export { Breadcrumb, type BreadcrumbEntry, type BreadcrumbProps } from './breadcrumb/index.ts';
export { Button, type ButtonProps } from './button/index.ts';
export { Calendar, type DateRange } from './calendar/index.ts';
export {
  type CalendarMonthKey,
  type CalendarSelection,
  type CalendarSelectionType,
  type CalendarSelectionUpdate,
  type CalendarState,
  type CalendarStateFlags,
  type CalendarStateFn,
  CalendarV3,
} from './calendar-v3/index.ts';
export { Callout, type CalloutItemData, CalloutLayer, type CalloutLayerProps, type CalloutProps } from './callout/index.ts';
export {
  Card,
  type CardFooterProps,
  type CardHeaderProps,
  type CardLabelProps,
  type CardProps,
  type CardRecipientProps,
  type CardTitleContent,
} from './card/index.ts';
export {
  AccountsCarousel,
  type AccountsCarouselProps,
  Carousel,
  CarouselContext,
  type CarouselHandle,
  type CarouselProps,
} from './carousel/index.ts';
export { CategoryListItem, type CategoryListItemProps } from './category-list-item/index.ts';
export { ChatBalloon, ChatBalloonBody, type ChatBalloonProps } from './chat-balloon/index.ts';
export { Checkbox, type CheckboxProps } from './checkbox/index.ts';
export { Chip, type ChipProps } from './chip/index.ts';
export { ChipAvatar, type ChipAvatarProps } from './chip-avatar/index.ts';
export {
  CircleGraph,
  type CircleGraphProps,
  type CircleGraphSegmentStyle,
  distributeWeights,
  incrementSum,
  useCircleGraphAnimation,
} from './circle-graph/index.ts';
export {
  CircularProgressBar,
  type CircularProgressBarEvents,
  type CircularProgressBarHandle,
  type CircularProgressBarProps,
  type Progress,
} from './circular-progress-bar/index.ts';
export { CloseButton, type CloseButtonProps } from './close-button/index.ts';
export { CoachMark, CoachMarkIndexLabel, type CoachMarkProps } from './coach-mark/index.ts';
export {
  ComposableTypography,
  composableTypography,
  type ComposableTypographyProps,
  escapeMarkup,
  isomorphicLineBreakElement,
  leaveHeight,
  type MarkupNode,
  parseMarkup,
  tagCreator,
  type TagEntry,
  type Tags,
  TypographyRow,
} from './composable-typography/index.ts';
export { Compose, type ComposeProps } from './compose/index.ts';
export {
  ComposedElement,
  type ComposedElementIcon,
  type ComposedElementProps,
  useResponsiveComposedElementSx,
} from './composed-element/index.ts';
export { ResponsiveContextualPopup, type ResponsiveContextualPopupProps } from './contextual-popup/index.ts';
export { DatePicker, type DatePickerProps, useDatePickerContext } from './date-picker/index.ts';
export { DebounceButton, type DebounceButtonProps, type DebounceOnPressOptions, useDebounceOnPress } from './debounce-button/index.ts';
export { DividerLine, type DividerLineProps } from './divider-line/index.ts';
export { DonutChart, type DonutChartProps } from './donut-chart/index.ts';
export { Drawer, type DrawerDrag, type DrawerDragOutcome, type DrawerHandle, type DrawerProps, type DrawerStatus } from './drawer/index.ts';
export { DrawerNative, type DrawerNativeProps, type DrawerPhase } from './drawer-native/index.ts';
export {
  Accordion,
  type AccordionProps,
  AccountList,
  type AccountListProps,
  ExpandableList,
  ExpandableListElement,
  type ExpandableListElementProps,
  type ExpandableListProps,
} from './expandable-list/index.ts';
export { useFieldInSight } from './field-in-sight/index.ts';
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
export {
  InputField,
  InputFieldContext,
  type InputFieldContextValue,
  InputFieldFactory,
  type InputFieldFlags,
  type InputFieldHandle,
  type InputFieldProps,
  InputFieldSelect,
  type InputFieldSelectProps,
  InputFieldTheme,
  type InputFieldThemeSnapshot,
  type SelectHandle,
  type SelectionChange,
  TextHighlight,
  type TextHighlightProps,
} from './input-field/index.ts';
export { InputTextBlock, InputTextBlockComponents, type InputTextBlockProps } from './input-text-block/index.ts';
export type { InputTextBlockV1Props } from './input-text-block-v1/index.ts';
export { Keyframes, type KeyframesProps, type KeyframeStyle } from './keyframes/index.ts';
export { type GradientColor, LinearGradient, type LinearGradientProps, useLinearGradientColors } from './linear-gradient/index.ts';
export { Link, type LinkProps } from './link/index.ts';
export {
  List,
  type ListAvatarProps,
  type ListContentProps,
  type ListDivider,
  type ListItemProps,
  type ListMasonryProps,
  type ListProps,
  type ListRoundIconProps,
} from './list/index.ts';
export { ListTextBlockElement, type ListTextBlockElementProps } from './list-text-block-element/index.ts';
export { Loader, type LoaderProps } from './loader/index.ts';
export { nearestSize, nearestWeight } from './look/index.ts';
export { Lottie, LottieConstants, type LottieProps } from './lottie/index.ts';
export { Modal, type ModalHandle, type ModalProps } from './modal/index.ts';
export {
  AnimatedPortal,
  type AnimatedPortalProps,
  BaseModal,
  type BaseModalProps,
  type PortalAnimation,
  type PortalEvents,
} from './modal-frame/index.ts';
export { MountOpacity } from './mount-opacity/index.ts';
export { MultiAvatar, type MultiAvatarProps } from './multi-avatar/index.ts';
export { CarouselNavigationDots, type CarouselNavigationDotsProps } from './navigation-dots/index.ts';
export {
  NavigationList,
  NavigationListItem,
  type NavigationListItemProps,
  type NavigationListItemSlot,
  type NavigationListProps,
} from './navigation-list/index.ts';
export { Overlay, type OverlayProps, useOverlayTheme, usePressAfterOpening } from './overlay/index.ts';
export { Pagination, type PaginationProps } from './pagination/index.ts';
export { Paper, PaperContent, type PaperContentProps, type PaperProps } from './paper/index.ts';
export {
  type Placement,
  poppable,
  type PopperHandle,
  type PopperMeasurements,
  PopperV2,
  type PopperV2Props,
  usePopperEngine,
} from './popper/index.ts';
export { Popper, type PopperHandle as PopperBubbleHandle, type PopperPlacement, type PopperProps } from './popper-bubble/index.ts';
export {
  PopupCard,
  PopupCardList,
  PopupCardListItem,
  type PopupCardListItemProps,
  type PopupCardListProps,
  type PopupCardProps,
} from './popup-card/index.ts';
export { PopupMenu, type PopupMenuHandle, type PopupMenuItemData, type PopupMenuProps } from './popup-menu/index.ts';
export {
  ProgressBar,
  type ProgressBarHandle,
  type ProgressBarProps,
  SegmentedProgressBar,
  type SegmentedProgressBarHandle,
  type SegmentedProgressBarProps,
} from './progress-bar/index.ts';
export { RadioButton, type RadioButtonProps } from './radio/index.ts';
export { RoundButton, type RoundButtonProps } from './round-button/index.ts';
export { RoundButtonExpanded, type RoundButtonExpandedProps } from './round-button-expanded/index.ts';
export { RoundIcon, RoundIconBase, type RoundIconProps } from './round-icon/index.ts';
export { SafeComponent } from './safe-component/index.ts';
export { Search, SearchInput, type SearchInputProps, type SearchProps } from './search/index.ts';
export { SegmentedControl, type SegmentedControlOption, type SegmentedControlProps } from './segmented-control/index.ts';
export { SegmentedInput, type SegmentedInputProps } from './segmented-input/index.ts';
export { ShapedImage, type ShapedImageProps } from './shaped-image/index.ts';
export { Skeleton, type SkeletonProps } from './skeleton/index.ts';
export { Slider, type SliderMark, type SliderProps } from './slider/index.ts';
export { type SquircleParams, SquircleView, type SquircleViewProps } from './squircle/index.ts';
export { TabNavigationSwitch, type TabNavigationSwitchProps, type TabNavigationSwitchTab } from './tab-navigation-switch/index.ts';
export { Tab, type TabProps, Tabs, type TabsProps } from './tabs/index.ts';
export { Tag, type TagProps } from './tag/index.ts';
export { TextBlock, type TextBlockContent, type TextBlockProps } from './text-block/index.ts';
export { TextBlockBadge, type TextBlockBadgeProps } from './text-block-badge/index.ts';
export { TextBlockPrivacy, type TextBlockPrivacyProps } from './text-block-privacy/index.ts';
export { TextCheckbox, type TextCheckboxProps } from './text-checkbox/index.ts';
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
export { Thumb, Toggle, ToggleButton, type ToggleButtonProps, type ToggleProps, Track } from './toggle/index.ts';
export { Tooltip, type TooltipProps, useTooltipContext } from './tooltip/index.ts';
export { type TransactionEndContent, TransactionListElement, type TransactionListElementProps } from './transaction-list-element/index.ts';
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
export { VirtualizedList, type VirtualizedListHandle, type VirtualizedListProps } from './virtualized-list/index.ts';
