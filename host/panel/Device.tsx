import type { ComponentProps } from 'react';

export type DeviceKind = 'phone' | 'tablet';

// The device is always whole: on a low window it is drawn smaller, and its pages still see its own measures.
const STYLES = `
.device { --width: 390px; --height: 844px; --scale: min(1, tan(atan2(100vh - 24px, var(--height) + 20px)), tan(atan2(100vw - 24px, var(--width) + 20px))); scale: var(--scale); margin: calc((var(--height) + 20px) / 2 * (var(--scale) - 1)) calc((var(--width) + 20px) / 2 * (var(--scale) - 1)); position: relative; flex: none; border: 10px solid #111827; border-radius: 44px; overflow: hidden; background: #fff; box-shadow: 0 20px 50px #11182744 }
.device.tablet { --width: 820px; --height: 1180px }
.device iframe { display: block; width: var(--width); height: var(--height); border: 0 }
.device::before, .device::after { content: ''; position: absolute; left: 50%; translate: -50%; border-radius: 8px; background: #111827; pointer-events: none }
.device::before { top: 11px; width: 14px; height: 14px }
.device::after { bottom: 7px; width: 110px; height: 4px }
`;

/** A device whose screen is a page of its own: what opens on it takes the device's measures, not the window's. */
export const Device = ({ kind = 'phone', ...frame }: ComponentProps<'iframe'> & { kind?: DeviceKind }) => (
  <div className={`device ${kind}`}>
    <style>{STYLES}</style>
    <iframe title="Phone" {...frame} />
  </div>
);
