import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/graduation-cap-light.svg';
import { fitted } from '#artwork/transform.ts';

export const Study = createIcon('Study', 24, { outline: fitted(outline) });
