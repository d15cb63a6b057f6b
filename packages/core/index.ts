// Each name is listed: a star would load its module at once, a listed name loads it when it is used.
export { ApiClientBase, CommunicationEngine } from './api/index.ts';
export {
  dispatchFirebaseActionEventCreator,
  dispatchFirebaseScreenEventCreator,
  getRedirectModule,
  NativeBridgeAccounts,
  NativeBridgeAutoComplete,
  NativeBridgeBottomBar,
  NativeBridgeFloatingButton,
  NativeBridgeLifecycle,
  NativeBridgeModals,
  NativeBridgeNavigation,
  NativeBridgePersistence,
  NativeBridgeSession,
  NativeBridgeUploads,
  ReactNativeBridgeInputMode,
  ReactNativeBridgeNotifications,
} from './bridges/index.ts';
export { Company, Environment, NativeAppFlow } from './config/index.ts';
export { ErrorHub, ErrorTopic } from './errors/index.ts';
export { Logger } from './logging/index.ts';
export {
  AvailableLocalLanguages,
  ConvertPxToNumber,
  createMultiAppHook,
  createMultiAppThemeHook,
  createUseStylesheet,
  withMultiApp,
} from './screen-kit/brand/index.ts';
export { NativeModuleTestPage } from './screen-kit/bridge-test/index.ts';
export {
  BaseContainer as BaseContainerShared,
  BaseContainerConstants,
  ContainerGrow,
  ContainerGrowSafeAreaView,
  ContainerTransparentGrow,
  ContainerTransparentGrowSafeAreaView,
  ContainerWhite,
  ContainerWhiteGrow as ContainerWhiteGrowShared,
  ContainerWhiteGrowFullSafeAreaView as ContainerWhiteGrowFullSafeAreaViewShared,
  ContainerWhiteGrowSafeAreaView as ContainerWhiteGrowSafeAreaViewShared,
  ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider,
  DashboardContainer,
  InterstitialContainer,
  useHeaderAnimationContext,
} from './screen-kit/containers/index.ts';
export { ErrorBoundaryModal, OfflineModal } from './screen-kit/failures/index.ts';
export { AccountImageHelper, getCardImage, ImageHelper, readImageInCache, writeImageInCache } from './screen-kit/images/index.ts';
export {
  MultiLayerModalContextProvider,
  MultiLayerProvider,
  useMultiLayerContext,
  useMultiLayerModalContext,
} from './screen-kit/layers/index.ts';
export { LoaderContainer, useAnimation } from './screen-kit/loader/index.ts';
export { CustomModal, ModalContextProvider, SharedConstants, useModalContext } from './screen-kit/modal/index.ts';
export { PersistenceService } from './screen-kit/persistence/index.ts';
export { useToast } from './screen-kit/toast/index.ts';
export { AvailableLanguages, shared18n } from './texts/index.ts';
export { getAvatardById } from './utilities/getAvatardById.ts';
export { getMultiplePermissions, getPermission, type PermissionType } from './utilities/getPermission.ts';
export { addZeroIfSingleDigit, getUTCDate, isDateBeforeToday, isSameDate, sleep } from './utilities/index.ts';
export { sharePdfFile } from './utilities/sharePdfFile.ts';
