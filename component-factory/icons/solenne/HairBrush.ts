import { createIcon } from '@component-factory/base/icon';
import { turned } from '#artwork/transform.ts';

const bristle = 'h3.6a.6.6 0 0 1 0 1.2h-3.6v1.5';
const brush = `M9.2 3.6a2.4 2.4 0 0 1 4.8 0${bristle.repeat(4)}a2.4 2.4 0 0 1-1.2 2.08V23a1.8 1.8 0 0 1-3.6 0z`;
const hollow = 'M10.4 3.6a1.2 1.2 0 0 1 2.4 0v10.8a1.2 1.2 0 0 1-1.2 1.2V23a.6.6 0 0 1-1.2 0z';

export const HairBrush = createIcon('HairBrush', 24, { outline: turned(brush + hollow, 45) });
