import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/whatsapp-logo-fill.svg';
import outline from '@phosphor-icons/core/assets/light/whatsapp-logo-light.svg';

export const Whatsapp = createIcon('Whatsapp', 24, { fill, outline });
