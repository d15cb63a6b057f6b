/*
 * Stacks up to two buttons in a full-width column: a main one that follows an operation, and a
 * secondary one under it. The two brand wrappers differ only in the default bottom padding that
 * they hand to the shared core, which settles the spacing and decides which buttons are drawn. The
 * main button's `state` goes on as `operationStatus` and also picks its label.
 */
import { Box, pxToNumber, type StyleRecord } from '@component-factory/base';
import { DebounceButton, type DebounceButtonProps } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useDesignSystemTheme, withMultiApp } from '#screen-kit/brand/index.ts';
import { ConfirmationOperation } from './ConfirmationOperation.ts';

type ButtonOptions = Omit<DebounceButtonProps, 'operationStatus'>;
type MainButtonOptions = ButtonOptions & { state?: ConfirmationOperation };

export type ContinueButtonProps = {
  /** Without a label it says "Continue", and "Done" once its operation is done. */
  button?: MainButtonOptions;
  /** Stands under the button when it has an `onPress`. */
  link?: ButtonOptions;
  topSpacing?: number;
  bottomSpacing?: number;
  outerStyles?: StyleRecord;
  outerStylesSecondaryButton?: StyleRecord;
};

const MainButton = ({ state, appearance = 'primary', size = 'large', fixedWidth = true, children, ...props }: MainButtonOptions) => {
  const { t } = useTranslation();
  // The done text outranks the caller's label: children "Send" with state "Done" show the done
  // text. `||` lets an empty label fall back to the default as well.
  const label = state === ConfirmationOperation.done ? t('shared.security.done') : children || t('nestra.continueButton');
  return (
    <DebounceButton {...props} native={{ appearance }} size={size} fixedWidth={fixedWidth} operationStatus={state}>
      {label}
    </DebounceButton>
  );
};

const SecondaryButton = ({ appearance = 'primary', variant = 'dark', size = 'large', fixedWidth = true, ...props }: ButtonOptions) => (
  <DebounceButton {...props} native={{ appearance }} variant={variant} size={size} fixedWidth={fixedWidth} />
);

const ContinueButtonCore = ({
  button,
  link,
  topSpacing,
  bottomSpacing,
  defaultBottomSpacing,
  outerStyles,
  outerStylesSecondaryButton,
}: ContinueButtonProps & { defaultBottomSpacing: number }) => {
  const { spacing } = useDesignSystemTheme();
  // `??` keeps an explicit 0, so a caller can remove the padding; only a missing value takes the
  // theme's.
  const paddingTop = topSpacing ?? pxToNumber(spacing.s8);
  const paddingBottom = bottomSpacing ?? defaultBottomSpacing;
  // `outerStyles` is spread last, so a padding in it beats `topSpacing` and `bottomSpacing`.
  return (
    <Box styles={{ width: '100%', flexDirection: 'column', alignItems: 'center', paddingTop, paddingBottom, ...outerStyles }}>
      {button && <MainButton {...button} />}
      {link?.onPress && (
        <Box styles={{ width: '100%', justifyContent: 'center', marginTop: spacing.s4, ...outerStylesSecondaryButton }}>
          <SecondaryButton {...link} />
        </Box>
      )}
    </Box>
  );
};

/**
 * The default goes in separately from `bottomSpacing`, so the caller's own value still wins in the
 * core.
 */
const ContinueButtonTvq = (props: ContinueButtonProps) => (
  <ContinueButtonCore {...props} defaultBottomSpacing={pxToNumber(useDesignSystemTheme().spacing.s5)} />
);
const ContinueButtonQx = (props: ContinueButtonProps) => (
  <ContinueButtonCore {...props} defaultBottomSpacing={pxToNumber(useDesignSystemTheme().spacing.s7)} />
);

/** The buttons at the bottom of a screen, with which its customer goes on. */
export const ContinueButton = withMultiApp({ tvq: ContinueButtonTvq, qx: ContinueButtonQx });
