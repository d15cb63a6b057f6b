import { Platform } from '@component-factory/base';
import { useState } from 'react';
import { parseWebAddress } from './webAddress.ts';

interface Visit {
  url: string;
  title: string;
  canGoBack: boolean;
  canGoForward: boolean;
}

/** `isShown`: it is the page at this address that the customer sees. */
const NO_PAGE = { url: '', title: '', canGoBack: false, canGoForward: false, isShown: false };

const isSameSite = (address: string, other: string): boolean => {
  const origin = parseWebAddress(address)?.origin;
  return origin !== undefined && origin === parseWebAddress(other)?.origin;
};

/**
 * The page that the customer visits, as its web view tells of it. A page that sends itself to an address which answers with nothing
 * is still seen: an iPhone tells of that address at the start, and Android at the end.
 */
export const useVisitedPage = () => {
  const [page, setPage] = useState(NO_PAGE);
  return {
    page,
    start: ({ url }: Visit) => setPage((last) => ({ ...last, url, isShown: last.isShown && isSameSite(url, last.url) })),
    end: ({ loading, ...next }: Visit & { loading: boolean }) => {
      if (Platform.is('ios') && loading) return; // the old page still
      setPage((last) => (isSameSite(next.url, last.url) ? { ...next, isShown: true } : last));
    },
  };
};
