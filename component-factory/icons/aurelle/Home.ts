import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/house-simple-fill.svg';
import outline from '@phosphor-icons/core/assets/light/house-simple-light.svg';

export const Home = createIcon('Home', 24, { fill, outline });
