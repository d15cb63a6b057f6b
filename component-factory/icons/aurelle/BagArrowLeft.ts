import { createIcon } from '@component-factory/base/icon';
import toteSimple from '@phosphor-icons/core/assets/light/tote-simple-light.svg';
import arrowLeft from '@phosphor-icons/core/assets/bold/arrow-left-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const BagArrowLeft = createIcon('BagArrowLeft', 24, { outline: toteSimple + scaled(arrowLeft, 0.45, 12, 13.4) });
