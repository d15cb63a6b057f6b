import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/exclamation-mark-bold.svg';
import outline from '@phosphor-icons/core/assets/light/exclamation-mark-light.svg';
import { turned } from '#artwork/transform.ts';

export const TooltipIcon = createIcon('TooltipIcon', 24, { fill: turned(fill, 180), outline: turned(outline, 180) });
