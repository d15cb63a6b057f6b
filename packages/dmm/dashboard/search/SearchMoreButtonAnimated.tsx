import { Search } from '@component-factory/icons/aurelle';
import { Search as SearchQx } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { SearchMoreButtonAnimatedCore } from './SearchMoreButtonAnimatedCore.tsx';

const SearchMoreButtonAnimatedTvq = () => (
  <SearchMoreButtonAnimatedCore
    appearanceTitle="body-100-02"
    colorToken="secondary-light"
    backgroundColor="color_01.50"
    borderColor="color_01.100"
    iconSource={Search.Outline}
  />
);
const SearchMoreButtonAnimatedQx = () => (
  <SearchMoreButtonAnimatedCore
    appearanceTitle="body-100-01"
    colorToken="secondary-light"
    backgroundColor="color_01.60"
    borderColor="color_01.60"
    iconSource={SearchQx.Outline}
  />
);

/** Opens the search for transactions, and hints at what can be searched for. */
export const SearchMoreButtonAnimated = withMultiApp({ tvq: SearchMoreButtonAnimatedTvq, qx: SearchMoreButtonAnimatedQx });
