import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/vault-light.svg';

export const Nestra = createIcon('Nestra', 24, { outline });
