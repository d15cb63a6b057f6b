/** What the host was asked, for whoever looks at it. */
export type HostCall = { name: string; details?: string };

/** Tells the panel beside the phone; without a panel nobody listens. */
export const report = (name: string, details?: string): void => {
  const hostCall: HostCall = { name, details };
  if (window.parent !== window) window.parent.postMessage({ hostCall }, location.origin);
};
