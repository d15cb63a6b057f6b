import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/phone-disconnect-light.svg';

export const CallEnd = createIcon('CallEnd', 24, { outline });
