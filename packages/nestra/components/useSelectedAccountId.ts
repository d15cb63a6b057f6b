import { useSelector } from 'react-redux';
import type { NestraRootState } from '#state/NestraRootState.ts';

/** Customers without accounts get no page that asks for one. */
export const useSelectedAccountId = (): number => useSelector(({ appState }: NestraRootState) => appState.nestra.accountSelectedId) ?? 0;
