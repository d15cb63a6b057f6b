import { createIcon } from '@component-factory/base/icon';
import path from '@phosphor-icons/core/assets/regular/arrow-left.svg';

export const MobileArrowBack = createIcon('MobileArrowBack', 24, { fill: path, outline: path });
