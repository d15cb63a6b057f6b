import { useRef, useState } from 'react';
import { useFetchOnDependencyUpdate } from './useFetch.ts';

export interface PageRequest<Filter, Sort> {
  pagination: { pageNumber: number; pageSize: number };
  filter?: Filter;
  sort?: Sort;
}

export interface Page<Item> {
  data: readonly Item[];
  pagination?: { totalItems?: number };
}

export type FetchPage<Item, Filter, Sort> = (request: PageRequest<Filter, Sort>) => Promise<Page<Item>>;

export interface PageOptions<Filter, Sort> {
  pageSize?: number;
  filter?: Filter;
  sort?: Sort;
}

const FIRST_PAGE = 1;
/** Pages up to this size are fetched before they are asked for. */
const LARGEST_PRELOADED = 50;

const hasNextPage = ({ data, pagination }: Page<unknown>, pageNumber: number, pageSize: number): boolean =>
  pagination?.totalItems === undefined ? data.length === pageSize : pagination.totalItems > pageNumber * pageSize;

/** The page that is asked for, and how to fetch it. Another filter or order starts at the first page. */
const usePages = <Item, Filter, Sort>(
  fetchPage: FetchPage<Item, Filter, Sort>,
  { pageSize = 20, filter, sort }: PageOptions<Filter, Sort>,
) => {
  const query = JSON.stringify([pageSize, filter, sort]);
  const [{ query: asked, page }, setPlace] = useState({ query, page: FIRST_PAGE });
  if (asked !== query) setPlace({ query, page: FIRST_PAGE });
  const preloaded = useRef<{ key: string; answer: Promise<Page<Item>> }>(null);

  const keyOf = (pageNumber: number) => `${pageNumber} ${query}`;
  const request = (pageNumber: number) => fetchPage({ pagination: { pageNumber, pageSize }, filter, sort });

  const fetchCurrent = async () => {
    const ahead = preloaded.current;
    preloaded.current = null;
    const answer = await (ahead?.key === keyOf(page) ? ahead.answer : request(page));
    const hasNext = hasNextPage(answer, page, pageSize);
    if (hasNext && pageSize <= LARGEST_PRELOADED) {
      const next = request(page + 1);
      next.catch(() => {}); // told when the page is asked for
      preloaded.current = { key: keyOf(page + 1), answer: next };
    }
    return { items: answer.data, hasNext };
  };

  return {
    page,
    /** How many items stand on the pages before. */
    offset: (page - FIRST_PAGE) * pageSize,
    key: keyOf(page),
    fetchCurrent,
    goTo: (pageNumber: number) => setPlace({ query, page: Math.max(FIRST_PAGE, pageNumber) }),
  };
};

/** One page of a list at a time. */
export const usePagination = <Item, Filter, Sort>(fetchPage: FetchPage<Item, Filter, Sort>, options: PageOptions<Filter, Sort> = {}) => {
  const { page, key, fetchCurrent, goTo } = usePages(fetchPage, options);
  const { data, ...state } = useFetchOnDependencyUpdate(fetchCurrent, key);
  return { ...state, items: data?.items ?? [], hasNext: data?.hasNext ?? false, page, goTo };
};

/** A list that grows by a page at a time. */
export const useInfiniteLoading = <Item, Filter, Sort>(
  fetchPage: FetchPage<Item, Filter, Sort>,
  options: PageOptions<Filter, Sort> = {},
) => {
  const { page, offset, key, fetchCurrent, goTo } = usePages(fetchPage, options);
  const { data, ...state } = useFetchOnDependencyUpdate(async (): Promise<{ items: readonly Item[]; hasNext: boolean }> => {
    const { items, hasNext } = await fetchCurrent();
    return { items: [...(data?.items.slice(0, offset) ?? []), ...items], hasNext };
  }, key);
  const hasNext = data?.hasNext ?? false;
  const loadMore = () => {
    if (hasNext && !state.isLoading && !state.error) goTo(page + 1);
  };
  return { ...state, items: data?.items ?? [], hasNext, loadMore };
};
