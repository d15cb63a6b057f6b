import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/list-bullets-light.svg';

export const List = createIcon('List', 24, { outline });
