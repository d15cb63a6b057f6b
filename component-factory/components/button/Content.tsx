import { Box } from '@component-factory/base';
import type { ReactNode } from 'react';
import { type ButtonPartProps, measuresOf } from './buttonLook.ts';

const ROW = {
  position: 'static',
  flexDirection: 'row',
  justifyContent: 'center',
  alignItems: 'center',
  height: '100%',
  flexShrink: 1,
} as const;

/** The row of icons, label and animation. It is static, so that the animation can stand at the end of the whole button. */
export const Content = ({ theme, buttonSize, children }: Pick<ButtonPartProps, 'theme' | 'buttonSize'> & { children?: ReactNode }) => {
  const { root, native } = measuresOf(theme.button, buttonSize)?.content ?? {};
  return <Box styles={{ ...ROW, ...root?.styles, backgroundColor: 'transparent', ...native?.styles }}>{children}</Box>;
};
