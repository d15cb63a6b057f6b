import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/qr-code-fill.svg';
import outline from '@phosphor-icons/core/assets/light/qr-code-light.svg';

export const TransferQr = createIcon('TransferQr', 24, { fill, outline });
