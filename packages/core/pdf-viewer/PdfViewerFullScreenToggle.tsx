import { Box } from '@component-factory/base';
import { Button, ComposedElement } from '@component-factory/components';
import { usePdfViewerTheme } from '@vantor/business-kit';
import { useTranslation } from 'react-i18next';

type PdfViewerFullScreenToggleProps = {
  /** Whether the document fills the screen. */
  toggle: boolean;
  onPress: () => void;
  label?: string;
};

export const PdfViewerFullScreenToggle = ({ toggle, onPress, label }: PdfViewerFullScreenToggleProps) => {
  const { t } = useTranslation();
  const { button, buttonWithLabel } = usePdfViewerTheme().content.fullscreen;
  if (label) {
    return (
      <Box {...buttonWithLabel.container}>
        <Button onPress={onPress}>{label}</Button>
      </Box>
    );
  }
  const accessibilityLabel = t(toggle ? 'shared.document.leaveFullScreen' : 'shared.document.fullScreen');
  return (
    <Box {...button.container} onPress={onPress} accessibility={{ accessibilityRole: 'button', accessibilityLabel }}>
      <ComposedElement {...(toggle ? button.collapse : button.expand)} />
    </Box>
  );
};
