import { Box, useSyncedState, withTheme, type WithTheme } from '@component-factory/base';
import { useActionLabels } from '#header-title/index.ts';
import { Typography } from '#typography/index.ts';
import { ItemContainer } from './ItemContainer.tsx';
import { useRange } from './useRange.ts';

export type PaginationProps = {
  itemsTotal: number;
  itemsPerPage: number;
  /** Counted from 1. */
  currentPage?: number;
  onChange?: (page: number) => void;
  /** With more pages than this, two more arrows lead to the first and the last one. */
  firstAndLastNavThreshold?: number;
};

const Pages = ({
  theme: { pagination },
  itemsTotal,
  itemsPerPage,
  currentPage = 1,
  onChange,
  firstAndLastNavThreshold = 8,
}: PaginationProps & { theme: WithTheme<'pagination'> }) => {
  const count = Math.ceil(itemsTotal / itemsPerPage);
  const [page, setPage] = useSyncedState(Math.min(Math.max(currentPage, 1), count));
  const pages = useRange(page, count);
  const labels = useActionLabels();
  const select = (next: number) => {
    setPage(next);
    onChange?.(next);
  };
  const arrow = (to: keyof typeof pagination.icons, target: number) => (
    <ItemContainer
      type="icon"
      icon={pagination.icons[to]}
      label={labels[to]}
      disabled={target < 1 || target > count || target === page}
      onPress={() => select(target)}
    />
  );
  const hasEnds = count > firstAndLastNavThreshold;
  return (
    <Box>
      {hasEnds && arrow('firstPage', 1)}
      {arrow('prevPage', page - 1)}
      {pages.map((item) =>
        typeof item === 'number' ? (
          <ItemContainer
            key={item}
            type="text"
            text={String(item)}
            label={`${labels.page} ${item}`}
            active={item === page}
            onPress={() => select(item)}
          />
        ) : (
          <Box key={item} styles={{ alignSelf: 'center', marginRight: pagination.defaults.container.marginRight }}>
            <Typography>{item}</Typography>
          </Box>
        ),
      )}
      {arrow('nextPage', page + 1)}
      {hasEnds && arrow('lastPage', count)}
    </Box>
  );
};

/** Leads through the pages of a list. */
export const Pagination = withTheme('pagination')(Pages);
