/*
 * Chooses the search button's type, colours and icon for `tvq` or `qx` and leaves its behaviour to
 * the core.
 */
import { Search } from '@component-factory/icons/aurelle';
import { Search as SearchQx } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { SearchMoreButtonAnimatedCore } from './SearchMoreButtonAnimatedCore.tsx';

/**
 * Both looks hold the same five keys, the core's props in full, so a prop added there is needed in
 * both here.
 */
const useLook = createLook({
  tvq: {
    appearanceTitle: 'body-100-02',
    colorToken: 'secondary-light',
    backgroundColor: 'color_01.50',
    borderColor: 'color_01.100',
    iconSource: Search.Outline,
  },
  qx: {
    appearanceTitle: 'body-100-01',
    colorToken: 'secondary-light',
    backgroundColor: 'color_01.60',
    borderColor: 'color_01.60',
    iconSource: SearchQx.Outline,
  },
} as const);

/** Opens the search for transactions, and hints at what can be searched for. */
export const SearchMoreButtonAnimated = () => <SearchMoreButtonAnimatedCore {...useLook()} />;
