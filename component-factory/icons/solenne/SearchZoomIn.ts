import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/magnifying-glass-plus-light.svg';

export const SearchZoomIn = createIcon('SearchZoomIn', 24, { outline });
