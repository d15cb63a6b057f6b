import { Box, type ElementSizeKey, type TypographyAppearance } from '@component-factory/base';
import { Button, ComposableTypography, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';

interface ScopeChooserProps {
  title: string;
  /** They may hold "b" tags. */
  paragraphs: string[];
  currentCycleLabel: string;
  allHistoryLabel: string;
  onCurrentCycle: () => void;
  onPreviousCycles: () => void;
}

interface Look {
  titleAppearance: TypographyAppearance;
  descriptionAppearance: { baseAppearance: TypographyAppearance; tagsAppearance: TypographyAppearance };
  buttonSize: ElementSizeKey;
}

const ScopeChooserCore = ({
  title,
  paragraphs,
  titleAppearance,
  descriptionAppearance,
  buttonSize,
  ...props
}: ScopeChooserProps & Look) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pb: 's8' }}>
    <Typography appearance={titleAppearance} sx={{ mb: 's6' }}>
      {title}
    </Typography>
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's5', mb: 's10' }}>
      {paragraphs.map((text) => (
        <ComposableTypography
          key={text}
          text={text}
          baseProps={{ appearance: descriptionAppearance.baseAppearance }}
          tags={{ b: { appearance: descriptionAppearance.tagsAppearance } }}
        />
      ))}
    </Box>
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4' }}>
      <Button fixedWidth size={buttonSize} onPress={props.onCurrentCycle}>
        {props.currentCycleLabel}
      </Button>
      <Button fixedWidth appearance="ghost" size={buttonSize} onPress={props.onPreviousCycles}>
        {props.allHistoryLabel}
      </Button>
    </Box>
  </Box>
);

const ScopeChooserTvq = (props: ScopeChooserProps) => (
  <ScopeChooserCore
    {...props}
    titleAppearance="subtitle-100-04"
    descriptionAppearance={{ baseAppearance: 'body-100-02', tagsAppearance: 'body-100-04' }}
    buttonSize="xLarge"
  />
);
const ScopeChooserQx = (props: ScopeChooserProps) => (
  <ScopeChooserCore
    {...props}
    titleAppearance="subtitle-200-01"
    descriptionAppearance={{ baseAppearance: 'body-100-01', tagsAppearance: 'body-100-01' }}
    buttonSize="large"
  />
);

/** Asks whether a change holds from the current cycle on or for the whole history. */
export const ScopeChooser = withMultiApp({ tvq: ScopeChooserTvq, qx: ScopeChooserQx });
