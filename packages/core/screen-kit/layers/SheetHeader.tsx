/*
 * Draws what stands at the top of a sheet: the handle, the title and the cross, each only when
 * asked for, in the look of the chosen variant. The cross reports a press through onClose and
 * closes nothing itself.
 */
import { Box, type SxRecord } from '@component-factory/base';
import { ComposedElement, HeaderTitle, type HeaderTitleProps, useActionLabels } from '@component-factory/components';
import type { MultiLayerModalTheme } from './multiLayerModalTheme.ts';

export type SheetHeaderProps = {
  variant: 'light' | 'dark';
  /** The grab handle, where the brand has one. */
  showHeaderIcon: boolean;
  showCloseIcon: boolean;
  /**
   * Spread after the variant, so a variant given in here wins over the sheet's.
   */
  headerTitle?: HeaderTitleProps;
  headerSxSpacing?: SxRecord;
};

export const SheetHeader = ({
  theme,
  variant,
  showHeaderIcon,
  showCloseIcon,
  headerTitle,
  headerSxSpacing,
  onClose,
}: SheetHeaderProps & { theme: MultiLayerModalTheme; onClose: () => void }) => {
  const { close } = useActionLabels();
  // A theme may lack headerElement; showHeaderIcon then draws nothing.
  const { headerElement, closeElement } = theme[variant];
  // Leaves before the box is drawn, so an empty header takes no spacing either.
  if (!showHeaderIcon && !showCloseIcon && !headerTitle) return null;
  return (
    <Box styles={{ zIndex: 5 }} sx={headerSxSpacing}>
      {showHeaderIcon && headerElement && (
        <Box styles={headerElement.container}>
          <ComposedElement {...headerElement.element} />
        </Box>
      )}
      {headerTitle && <HeaderTitle disableBackground variant={variant} {...headerTitle} />}
      {showCloseIcon && (
        <Box styles={closeElement.container}>
          <ComposedElement {...closeElement.element} onPress={onClose} accessibility={{ accessibilityLabel: close }} />
        </Box>
      )}
    </Box>
  );
};
