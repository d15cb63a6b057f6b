import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/hand-pointing-light.svg';
import { turned } from '#artwork/transform.ts';

export const FingerRight = createIcon('FingerRight', 24, { outline: turned(outline, 90) });
