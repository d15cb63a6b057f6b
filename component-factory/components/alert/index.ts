export { Alert, type AlertProps } from './Alert.tsx';
export { AlertProvider, useAlertContext } from './AlertContext.ts';
export { AlertSimple, type AlertSimpleProps } from './AlertSimple.tsx';
