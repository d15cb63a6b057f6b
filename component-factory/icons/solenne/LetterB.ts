import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/text-b-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const LetterB = createIcon('LetterB', 24, { fill: scaled(fill, 1, 11) });
