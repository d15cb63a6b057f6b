import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/coat-hanger-light.svg';

export const Hanger = createIcon('Hanger', 24, { outline });
