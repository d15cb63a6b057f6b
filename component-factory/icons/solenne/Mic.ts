import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/microphone-fill.svg';
import outline from '@phosphor-icons/core/assets/light/microphone-light.svg';

export const Mic = createIcon('Mic', 24, { fill, outline });
