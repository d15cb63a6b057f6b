import type { DeviceKind } from '../panel/Device.tsx';

export const LOOKS = {
  Aurelle: 'Orvalis',
  AurelleDark: 'Orvalis, dark',
  Solenne: 'ZevurOziz',
  SolenneDark: 'ZevurOziz, dark',
};
export type Look = keyof typeof LOOKS;
export const LANGUAGES = { PT: 'Português', EN: 'English' };
export const DEVICES: Readonly<Record<DeviceKind, string>> = { phone: 'Phone', tablet: 'Tablet' };

export const KEYBOARDS = { off: 'No keyboard', on: 'Screen keyboard' };

/** What the gallery shows: a page, and how. */
export type View = {
  page: string;
  theme: Look;
  language: keyof typeof LANGUAGES;
  keyboard: keyof typeof KEYBOARDS;
  device: DeviceKind;
};

const oneOf = <K extends string>(known: Readonly<Record<K, string>>, asked: string | null, usual: K): K =>
  asked !== null && Object.hasOwn(known, asked) ? (asked as K) : usual;

/** Reads a view from the part of an address that says it: `page=icons&theme=SolenneDark`. */
export const viewOf = (text: string): View => {
  const query = new URLSearchParams(text);
  return {
    page: query.get('page') ?? 'buttons',
    theme: oneOf(LOOKS, query.get('theme'), 'Aurelle'),
    language: oneOf(LANGUAGES, query.get('language'), 'PT'),
    keyboard: oneOf(KEYBOARDS, query.get('keyboard'), 'off'),
    device: oneOf(DEVICES, query.get('device'), 'phone'),
  };
};

/** The address of the gallery with this view. */
export const galleryAddressOf = (view: View): string => `/gallery#${new URLSearchParams(view).toString()}`;

/** The address of the page alone, as it stands on the device. */
export const pageAddressOf = ({ device: _device, ...view }: View): string => `/gallery?${new URLSearchParams(view).toString()}`;
