import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/waveform-slash-light.svg';

export const GraphStatsCut = createIcon('GraphStatsCut', 24, { outline });
