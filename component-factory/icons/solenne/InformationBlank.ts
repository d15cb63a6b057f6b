import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/exclamation-mark-bold.svg';
import { turned } from '#artwork/transform.ts';

export const InformationBlank = createIcon('InformationBlank', 24, { fill: turned(fill, 180) });
