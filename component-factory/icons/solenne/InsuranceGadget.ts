import { createIcon } from '@component-factory/base/icon';
import deviceMobile from '@phosphor-icons/core/assets/light/device-mobile-light.svg';
import umbrella from '@phosphor-icons/core/assets/bold/umbrella-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const InsuranceGadget = createIcon('InsuranceGadget', 24, { outline: deviceMobile + scaled(umbrella, 0.4) });
