import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/twitter-logo-fill.svg';
import outline from '@phosphor-icons/core/assets/light/twitter-logo-light.svg';

export const Twitter = createIcon('Twitter', 24, { fill, outline });
