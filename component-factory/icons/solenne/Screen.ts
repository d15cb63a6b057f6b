import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/monitor-light.svg';

export const Screen = createIcon('Screen', 24, { outline });
