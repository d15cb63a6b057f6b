/** What the host was asked, for whoever looks at it. */
export type HostCall = { name: string; details?: string };

/** What the phone tells the panel beside it. */
export type PhoneMessage = {
  hostCall?: HostCall;
  /** Those of the module, the lowest first. */
  screens?: { flow: string; alias: string }[];
  /** The name of the page in front, by which its file is found. */
  page?: string;
};

/** Without a panel nobody listens. */
export const tellPanel = (message: PhoneMessage): void => {
  if (window.parent !== window) window.parent.postMessage(message, location.origin);
};

export const report = (name: string, details?: string): void => tellPanel({ hostCall: { name, details } });
