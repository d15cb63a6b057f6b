import { Box, useScreenDimensions } from '@component-factory/base';
import { Alert, ComposableTypography, ComposedElement, useActionLabels } from '@component-factory/components';
import { ArrowRight, Close } from '@component-factory/icons/solenne';

interface BannerTipAlertProps {
  titleText?: string;
  infoText?: string;
  linkText?: string;
  /** With it the tip can be closed. */
  handleCloseTip?: () => void;
  handleClickLink?: () => void;
  /** What the link does. It takes no press then. */
  isRunning?: boolean;
}

const COLOR = { colorToken: 'secondary-02-light' } as const;
/** Of the screen's width, what stands beside the text: it reaches below the cross. */
const BESIDE = 80;

/** The second brand's banner. */
export const BannerTipAlert = ({
  titleText,
  infoText,
  linkText,
  handleCloseTip,
  handleClickLink,
  isRunning = false,
}: BannerTipAlertProps) => {
  const { close } = useActionLabels();
  const { width } = useScreenDimensions();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's6', mb: 's6' }}>
      <Alert type="hint">
        {titleText && <Alert.Title text={titleText} />}
        <Box styles={{ flexDirection: 'column', width: width - BESIDE }}>
          <ComposableTypography
            text={infoText}
            baseProps={{ appearance: 'body-100-01', ...COLOR }}
            tags={{ b: { appearance: 'body-100-02', ...COLOR } }}
          />
        </Box>
        {handleClickLink && linkText && (
          <Alert.Link middleContent={linkText} endContent={ArrowRight.Outline} disabled={isRunning} onPress={handleClickLink} />
        )}
      </Alert>
      {handleCloseTip && (
        <ComposedElement
          mode="inner"
          size="xxSmall"
          icon={{ source: Close.Outline, svgProps: { width: 12, height: 12 } }}
          fill="color_01.100"
          sx={{ position: 'absolute', top: 8, right: 24, bg: 'color_01.50' }}
          onPress={handleCloseTip}
          accessibility={{ accessibilityLabel: close }}
        />
      )}
    </Box>
  );
};
