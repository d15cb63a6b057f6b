import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-pie-slice-light.svg';

export const OthersSlice = createIcon('OthersSlice', 24, { outline });
