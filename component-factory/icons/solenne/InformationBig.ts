import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/info-fill.svg';
import outline from '@phosphor-icons/core/assets/light/info-light.svg';

export const InformationBig = createIcon('InformationBig', 24, { fill, outline });
