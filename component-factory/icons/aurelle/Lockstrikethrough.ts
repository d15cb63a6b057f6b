import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/lock-simple-open-light.svg';

export const Lockstrikethrough = createIcon('Lockstrikethrough', 24, { outline });
