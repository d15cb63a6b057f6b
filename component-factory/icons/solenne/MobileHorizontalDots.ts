import { createIcon } from '@component-factory/base/icon';
import path from '@phosphor-icons/core/assets/bold/dots-three-bold.svg';

export const MobileHorizontalDots = createIcon('MobileHorizontalDots', 24, { fill: path, outline: path });
