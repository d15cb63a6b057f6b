import { useSelector } from 'react-redux';
import type { CategoryTable } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const NONE: CategoryTable = { ids: [], data: {} };

/** The categories that a goal can have; none until they are read. */
export const useCustomCategories = (): CategoryTable =>
  useSelector(({ appState }: NestraRootState) => appState.nestra.categories?.custom) ?? NONE;
