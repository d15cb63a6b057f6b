import { Text } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useCalendarTheme } from './useCalendarTheme.ts';

export const SelectionLabel = ({ children }: { children?: ReactNode }) => (
  <Text {...useCalendarTheme().header.selectionLabel}>{children}</Text>
);
