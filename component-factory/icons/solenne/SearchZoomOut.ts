import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/magnifying-glass-minus-light.svg';

export const SearchZoomOut = createIcon('SearchZoomOut', 24, { outline });
