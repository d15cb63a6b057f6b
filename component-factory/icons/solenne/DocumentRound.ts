import { createIcon } from '@component-factory/base/icon';
import circle from '@phosphor-icons/core/assets/fill/circle-fill.svg';
import fileText from '@phosphor-icons/core/assets/fill/file-text-fill.svg';
import { scaled } from '#artwork/transform.ts';

export const DocumentRound = createIcon('DocumentRound', 24, { fill: circle + scaled(fileText, 0.5) });
