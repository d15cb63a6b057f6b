import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/squares-four-fill.svg';
import outline from '@phosphor-icons/core/assets/light/squares-four-light.svg';

export const Several = createIcon('Several', 24, { fill, outline });
