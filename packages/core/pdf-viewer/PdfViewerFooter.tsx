import { Box, Spacer, ThemeName, useBreakpoint, useThemeName } from '@component-factory/base';
import { Button, type ButtonProps, ProgressBar, Typography } from '@component-factory/components';
import { usePdfViewerTheme } from '@vantor/business-kit';

export type PdfViewerAction = { label: string; onPress?: () => void; disabled?: boolean };

export type PdfViewerFooterProps = {
  /** Follows the reader, or offers what to do with the document. */
  type?: 'progress' | 'action';
  disclaimer?: string;
  /** How much has been read, in per cent. */
  progress?: number;
  /** For who has read the document. */
  action?: PdfViewerAction;
  primaryAction?: PdfViewerAction;
  /** The second brand's alone, like the foot note. */
  secondaryAction?: PdfViewerAction;
  footNote?: string;
  zIndex?: number;
};

/** From this share on a document counts as read, in per cent. */
export const READ = 99;

export const PdfViewerFooter = ({ type, progress = 0, zIndex, ...props }: PdfViewerFooterProps) => {
  const theme = usePdfViewerTheme().footer;
  const fullWidth = useBreakpoint() === 'mobile';
  const isSecondBrand = useThemeName() === ThemeName.Solenne;
  if (!type) return null;

  const button = ({ label, ...action }: PdfViewerAction, look?: ButtonProps) => (
    <Button {...look} {...(fullWidth && { fullWidth })} {...action}>
      {label}
    </Button>
  );
  const { disclaimer, action, primaryAction, secondaryAction, footNote } = props;
  const mainAction = type === 'action' ? primaryAction : action;
  return (
    <Box {...theme.container} styles={{ ...theme.container.styles, zIndex }}>
      {disclaimer && <Typography {...theme.text.disclaimer}>{disclaimer}</Typography>}
      {type === 'progress' && progress < READ ? (
        <Box {...theme.progress}>
          <ProgressBar progress={progress} />
        </Box>
      ) : (
        <Box {...theme.action}>
          {mainAction && button(mainAction, theme.button.primary)}
          {type === 'action' && secondaryAction && isSecondBrand && (
            <>
              <Spacer vertical={8} horizontal={8} />
              {button(secondaryAction, theme.button.secondary)}
            </>
          )}
        </Box>
      )}
      {footNote && isSecondBrand && <Typography {...theme.text.footNote}>{footNote}</Typography>}
    </Box>
  );
};
