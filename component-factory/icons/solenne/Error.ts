import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/x-circle-light.svg';

export const Error = createIcon('Error', 24, { outline });
