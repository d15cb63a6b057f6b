import { ComposedElement } from '@component-factory/components';
import { useAuthenticatorBlockTheme } from '#theme/BusinessUIProvider.tsx';
import type { LockIcon } from './types.ts';

const ENTRIES = {
  default: 'default',
  lockStrike: 'lockStrike',
  lockSvg: 'lockCustom',
  generic_bio: 'faceTouch',
  faceId: 'faceId',
  touchId: 'touchId',
} as const;

export const AuthenticatorTopIcon = ({ typeIcon }: { typeIcon: Exclude<LockIcon, 'none'> }) => {
  const { topIcon } = useAuthenticatorBlockTheme();
  return <ComposedElement {...(topIcon[ENTRIES[typeIcon]] ?? topIcon.default)} />;
};
