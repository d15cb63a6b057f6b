import { Linking } from 'react-native';
import { Logger } from '#theme/access/Logger.ts';

/** An address ("https:", "tel:", "mailto:"...), bare or in a record. */
export type Link = string | { href?: string };

// A page drops these characters when it reads an address, so they can hide a scheme.
// oxlint-disable-next-line no-control-regex
const IGNORED = /[\u0000-\u0020]/g;
const RUNS_CODE = /^(?:javascript|vbscript|data):/i;

const addressOf = (link?: Link): string | undefined => {
  const address = (typeof link === 'string' ? link : link?.href)?.trim();
  return address && !RUNS_CODE.test(address.replace(IGNORED, '')) ? address : undefined;
};

/** Whether there is a link to follow, and the press that opens it. An address that would run code is none. */
export const useLinkProps = (link?: Link): { hasLink: boolean; onPress?: () => void } => {
  const address = addressOf(link);
  if (address === undefined) return { hasLink: false };
  const onPress = () => {
    Linking.openURL(address).catch((error: unknown) => Logger.log(`A link could not be opened: ${address}`, error));
  };
  return { hasLink: true, onPress };
};
