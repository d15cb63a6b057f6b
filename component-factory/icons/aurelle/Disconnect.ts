import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/plugs-light.svg';

export const Disconnect = createIcon('Disconnect', 24, { outline });
