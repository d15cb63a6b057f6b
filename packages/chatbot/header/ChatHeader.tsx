import type { ReactNode } from 'react';

export const ChatHeader = (): ReactNode => null;
