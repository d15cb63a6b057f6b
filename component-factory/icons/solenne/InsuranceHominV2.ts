import { createIcon } from '@component-factory/base/icon';
import houseSimple from '@phosphor-icons/core/assets/fill/house-simple-fill.svg';
import umbrella from '@phosphor-icons/core/assets/fill/umbrella-fill.svg';
import { scaled } from '#artwork/transform.ts';

export const InsuranceHominV2 = createIcon('InsuranceHominV2', 24, { fill: houseSimple + scaled(umbrella, 0.42, 12, 13.5) });
