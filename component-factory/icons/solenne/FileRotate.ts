import { createIcon } from '@component-factory/base/icon';
import file from '@phosphor-icons/core/assets/light/file-light.svg';
import arrowsClockwise from '@phosphor-icons/core/assets/bold/arrows-clockwise-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const FileRotate = createIcon('FileRotate', 24, { outline: file + scaled(arrowsClockwise, 0.42, 12, 14.5) });
