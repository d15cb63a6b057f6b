import { ContainerGrow } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useBandLook } from './useBandLook.ts';

/** Holds a page that confirms an operation. */
export const ConfirmationContainer = ({ children }: { children: ReactNode }) => (
  <ContainerGrow safeAreaTop backgroundColor={useBandLook().color}>
    {children}
  </ContainerGrow>
);
