import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/fingerprint-bold.svg';

export const TouchId = createIcon('TouchId', 24, { fill });
