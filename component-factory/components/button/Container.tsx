import { type BoxProps, n, type StyleRecord, Touchable } from '@component-factory/base';
import { omit } from 'es-toolkit';
import { fingerSlop } from '#finger-area/index.ts';
import { type ButtonPartProps, measuresOf, stateOf } from './buttonLook.ts';

type ContainerProps = ButtonPartProps & { fixedWidth?: boolean; fullWidth?: boolean } & Omit<BoxProps, 'native' | 'web'>;

const CENTERED = { alignItems: 'center', justifyContent: 'center', boxSizing: 'border-box' } as const;

/** The widths that a caller asks for win over those of the look. */
const widthOf = ({ theme, fixedWidth, fullWidth }: ContainerProps): StyleRecord | undefined => {
  const { fixedButtonWidth } = theme.button;
  if (fixedWidth) return { width: '100%', ...(fixedButtonWidth !== undefined && { maxWidth: fixedButtonWidth }) };
  return fullWidth ? { width: '100%', maxWidth: '100%' } : undefined;
};

/** The surface that is pressed. */
export const Container = (props: ContainerProps) => {
  const { theme, buttonSize, styles, ...others } = props;
  const measures = measuresOf(theme.button, buttonSize)?.container;
  const state = stateOf(props)?.container;
  return (
    <Touchable
      hitSlop={fingerSlop(n(measures?.root?.styles.height))}
      {...omit(others, ['buttonVariant', 'buttonAppearance', 'buttonStatus', 'fixedWidth', 'fullWidth'])}
      styles={{
        ...measures?.root?.styles,
        ...state?.root?.styles,
        ...CENTERED,
        ...measures?.native?.styles,
        ...state?.native?.styles,
        ...widthOf(props),
        ...styles,
      }}
    />
  );
};
