import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/arrow-square-out-light.svg';

export const ExternalLink = createIcon('ExternalLink', 24, { outline });
