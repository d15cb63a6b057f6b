import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/lamp-pendant-light.svg';

export const CeilingLamp = createIcon('CeilingLamp', 24, { outline });
