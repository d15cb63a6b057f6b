import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { NestraService } from '#service/NestraService.ts';
import type { NestraRequests } from '#service/requests.ts';

/** The terms as base64 text, once they are there. */
export const useTermsDocument = (terms: NestraRequests['GetDocument']) => {
  const fetch = async () => (await NestraService.getTermsAndConditionsDocument(terms)).base64Document;
  const { data, error, isLoading, refetch } = useFetchOnDependencyUpdate(fetch, terms.accountId);
  const document = isLoading || error ? undefined : data;
  return { document, isMissing: !isLoading && !document, refetch };
};
