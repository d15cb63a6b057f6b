import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/hair-dryer-light.svg';
import { fitted } from '#artwork/transform.ts';

export const HairBrush = createIcon('HairBrush', 24, { outline: fitted(outline) });
