export { ChangeCreditLimitRedirect } from './ChangeCreditLimitRedirect.tsx';
export { NativeRedirectOperation } from './NativeRedirectOperation.tsx';
export { PaymentRedirectMessage, type PaymentType } from './PaymentRedirectMessage.tsx';
export { type RedirectRequest, useNativeRedirect } from './useNativeRedirect.ts';
export { useRedirectOnceSaved } from './useRedirectOnceSaved.ts';
