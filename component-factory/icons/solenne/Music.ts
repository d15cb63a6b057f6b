import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/music-notes-light.svg';

export const Music = createIcon('Music', 24, { outline });
