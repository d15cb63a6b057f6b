import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/x-bold.svg';

export const Cancel = createIcon('Cancel', 24, { fill });
