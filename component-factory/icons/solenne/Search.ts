import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/magnifying-glass-light.svg';

export const Search = createIcon('Search', 24, { outline });
