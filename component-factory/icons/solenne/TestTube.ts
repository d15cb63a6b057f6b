import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/test-tube-light.svg';

export const TestTube = createIcon('TestTube', 24, { outline });
