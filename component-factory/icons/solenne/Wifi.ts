/*
 * Pairs two Phosphor wifi drawings, with the bold weight serving as fill.
 */
import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/wifi-high-bold.svg';
import outline from '@phosphor-icons/core/assets/light/wifi-high-light.svg';

export const Wifi = createIcon('Wifi', 24, { fill, outline });
