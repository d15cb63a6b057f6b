import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/microphone-fill.svg';

export const MicOn = createIcon('MicOn', 24, { fill });
