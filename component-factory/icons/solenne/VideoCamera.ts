import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/video-camera-fill.svg';
import { fitted } from '#artwork/transform.ts';

export const VideoCamera = createIcon('VideoCamera', 24, { fill: fitted(fill) });
