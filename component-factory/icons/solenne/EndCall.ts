import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/phone-disconnect-light.svg';

export const EndCall = createIcon('EndCall', 24, { outline });
