import type { ElementSizeKey } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectDmmPrivacyMode } from '#state/base/selectors.ts';
import { PrivacyAmountMask } from './PrivacyAmountMask.tsx';

interface PrivateAmountProps {
  /** Of the amount. */
  size: ElementSizeKey;
  children: ReactNode;
}

/** Masks the amount in it while the customer wants privacy. */
export const PrivateAmount = ({ size, children }: PrivateAmountProps) =>
  useSelector(selectDmmPrivacyMode) ? <PrivacyAmountMask variant="light" size={size} /> : children;
