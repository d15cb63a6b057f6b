import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/fingerprint-light.svg';

export const Fingerprint = createIcon('Fingerprint', 24, { outline });
