/*
 * Pairs two Phosphor zero drawings, with the bold weight serving as fill.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/number-zero-bold.svg';
import outline from '@phosphor-icons/core/assets/light/number-zero-light.svg';

export const Zero = createIcon('Zero', 24, { fill, outline });
