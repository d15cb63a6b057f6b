export interface LogEntry {
  appVersion: string;
  operationName: string;
  message: string;
  errorDescription?: string;
  stackTrace?: string;
  errorCode?: string;
  /** The device and the user, each as JSON text. */
  moreInfos: { message: string }[];
  immediateShip: boolean;
}
