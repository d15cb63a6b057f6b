import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/scan-smiley-light.svg';

export const FaceId = createIcon('FaceId', 24, { outline });
