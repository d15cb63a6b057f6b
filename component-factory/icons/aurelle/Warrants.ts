import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/certificate-fill.svg';
import outline from '@phosphor-icons/core/assets/light/certificate-light.svg';

export const Warrants = createIcon('Warrants', 24, { fill, outline });
