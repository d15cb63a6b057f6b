import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/user-check-fill.svg';
import outline from '@phosphor-icons/core/assets/light/user-check-light.svg';
import { fitted } from '#artwork/transform.ts';

export const UserFavourite = createIcon('UserFavourite', 24, { fill: fitted(fill), outline: fitted(outline) });
