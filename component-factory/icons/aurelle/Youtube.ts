import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/youtube-logo-fill.svg';
import outline from '@phosphor-icons/core/assets/light/youtube-logo-light.svg';

export const Youtube = createIcon('Youtube', 24, { fill, outline });
