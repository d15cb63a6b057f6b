import { Box, useBreakpoint } from '@component-factory/base';
import { ComposedElement, IconButton, Link, useActionLabels } from '@component-factory/components';
import { type PdfActionName, usePdfViewerTheme } from '@vantor/business-kit';
import { createContext, use } from 'react';
import { useTranslation } from 'react-i18next';

type ActionProps = { label?: string; onPress?: () => void };

/** Whether the document is seen: there is nothing to download before. */
export const DocumentContext = createContext(true);

/** An action of the header, in the look that the brand has for it. */
export const PdfViewerActions = ({ action, label = '', onPress }: ActionProps & { action: PdfActionName }) => {
  const { t } = useTranslation();
  const names = { ...useActionLabels(), download: t('shared.document.download') };
  const look = usePdfViewerTheme().actions[action][useBreakpoint()];
  const disabled = !use(DocumentContext) && action === 'download';
  const accessibility = { accessibilityLabel: label || names[action], accessibilityState: { disabled } };
  const press = disabled ? undefined : onPress;
  const draw = () => {
    switch (look.type) {
      case 'link':
        return <Link {...look} middleContent={label} onPress={press} disabled={disabled} accessibility={accessibility} />;
      case 'button':
        return <IconButton {...look} onPress={press} accessibility={accessibility} />;
      default:
        return (
          <Box {...look.container}>
            <ComposedElement {...look.icon} />
          </Box>
        );
    }
  };
  return (
    <Box styles={{ opacity: disabled ? 0.4 : 1 }} pointerEvents={disabled ? 'none' : 'auto'}>
      {draw()}
    </Box>
  );
};

export const PdfViewerBackAction = (props: ActionProps) => <PdfViewerActions {...props} action="back" />;
export const PdfViewerCloseAction = (props: ActionProps) => <PdfViewerActions {...props} action="close" />;
export const PdfViewerDownloadAction = (props: ActionProps) => <PdfViewerActions {...props} action="download" />;
export const PdfViewerMoreAction = (props: ActionProps) => <PdfViewerActions {...props} action="more" />;
