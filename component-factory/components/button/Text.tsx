import type { ReactNode } from 'react';
import { Typography } from '#typography/index.ts';
import { type ButtonPartProps, measuresOf, stateOf } from './buttonLook.ts';

/** The label; a long one is cut rather than widens the button. */
export const Text = ({ uppercase = false, children, ...look }: ButtonPartProps & { uppercase?: boolean; children?: ReactNode }) => {
  const measures = measuresOf(look.theme.button, look.buttonSize);
  const props = stateOf(look)?.text.root.props;
  const appearance = measures?.text.root.props.appearance;
  return (
    <Typography
      {...props}
      appearance={uppercase ? (measures?.textAppearanceUppercase ?? appearance) : appearance}
      alternativeStyleProperties={{ flexShrink: 1, ...props?.alternativeStyleProperties }}
    >
      {children}
    </Typography>
  );
};
