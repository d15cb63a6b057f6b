import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/arrows-left-right-bold.svg';

export const Transferwise = createIcon('Transferwise', 24, { fill });
