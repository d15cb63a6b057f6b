import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/magnifying-glass-bold.svg';
import outline from '@phosphor-icons/core/assets/light/magnifying-glass-light.svg';

export const Search = createIcon('Search', 24, { fill, outline });
