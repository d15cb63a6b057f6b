import type { ReactNode } from 'react';
import { G } from 'react-native-svg';
import { Picture } from './Picture.tsx';

/** For a card of 148 by 186, from whose corner it is placed; it may reach beyond the card. */
export const CardPicture = ({ children }: { children: ReactNode }) => (
  <Picture width={228} height={266}>
    <G x={40} y={40}>
      {children}
    </G>
  </Picture>
);
