import { createIcon } from '@component-factory/base/icon';
import path from '@phosphor-icons/core/assets/bold/dots-three-vertical-bold.svg';

export const MobileVerticalDots = createIcon('MobileVerticalDots', 24, { fill: path, outline: path });
