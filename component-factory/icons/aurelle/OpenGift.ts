import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/gift-light.svg';

export const OpenGift = createIcon('OpenGift', 24, { outline });
