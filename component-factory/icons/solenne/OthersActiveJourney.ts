import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/path-light.svg';

export const OthersActiveJourney = createIcon('OthersActiveJourney', 24, { outline });
