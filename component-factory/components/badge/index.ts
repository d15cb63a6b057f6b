import { BadgeIcon } from './BadgeIcon.tsx';
import { BadgeNumber } from './BadgeNumber.tsx';

export const Badge = { Icon: BadgeIcon, Number: BadgeNumber };
export type { BadgeIconProps, BadgeNumberProps } from './types.ts';
