/** What the host was asked, for whoever looks at it. */
export type HostCall = { kind: 'screen' | 'event' | 'bar' | 'closed' | 'other'; name: string; details?: string };

/** Tells the panel beside the phone; without a panel nobody listens. */
export const report = (call: HostCall): void => {
  if (window.parent !== window) window.parent.postMessage({ hostCall: call }, location.origin);
};
