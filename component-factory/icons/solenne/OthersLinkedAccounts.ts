import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/link-light.svg';

export const OthersLinkedAccounts = createIcon('OthersLinkedAccounts', 24, { outline });
