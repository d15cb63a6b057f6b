import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/scan-smiley-bold.svg';

export const FaceId = createIcon('FaceId', 24, { fill });
