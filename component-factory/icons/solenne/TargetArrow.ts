import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/target-light.svg';

export const TargetArrow = createIcon('TargetArrow', 24, { outline });
