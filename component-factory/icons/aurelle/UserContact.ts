import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/identification-card-fill.svg';
import outline from '@phosphor-icons/core/assets/light/identification-card-light.svg';

export const UserContact = createIcon('UserContact', 24, { fill, outline });
