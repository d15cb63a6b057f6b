import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/users-fill.svg';
import outline from '@phosphor-icons/core/assets/light/users-light.svg';
import { fitted } from '#artwork/transform.ts';

export const Users = createIcon('Users', 24, { fill: fitted(fill), outline: fitted(outline) });
