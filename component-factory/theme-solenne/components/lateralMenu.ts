import { lateralMenuTheme } from '@component-factory/base/theme';
import { Call, Config, Doc, Email, Info, NavRight, Pin, Several } from '@component-factory/icons/aurelle';
import { Images } from '#assets/images.tsx';
import { tokens } from '#tokens/index.ts';

export const LateralMenuTheme = lateralMenuTheme(
  tokens,
  { Call, Config, Doc, Email, Info, NavRight, Pin, Several },
  { closed: Images.LogoZevuroziz, opened: Images.LogoZevuroziz },
);
