import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/exclamation-mark-bold.svg';

export const ExclamationPoint = createIcon('ExclamationPoint', 24, { fill });
