import { Box, type ElementSizeKey, type TypographyAppearance } from '@component-factory/base';
import { Button, type ButtonProps, ComposableTypography, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

export interface Choice extends Pick<ButtonProps, 'appearance' | 'variant' | 'size' | 'styles' | 'disabled'> {
  label: string;
  onPress: () => void;
}

export interface TwoChoicesProps {
  title: string;
  /** They may hold "b" tags. */
  paragraphs: string[];
  primary: Choice;
  secondary: Choice;
  buttonSize?: ElementSizeKey;
}

interface Look {
  title: TypographyAppearance;
  text: TypographyAppearance;
  bold: TypographyAppearance;
  buttonSize: ElementSizeKey;
  secondary: Pick<Choice, 'appearance' | 'variant'>;
}

const useLook = createLook<Look>({
  tvq: { title: 'subtitle-100-04', text: 'body-100-02', bold: 'body-100-04', buttonSize: 'xLarge', secondary: { appearance: 'ghost' } },
  qx: {
    title: 'subtitle-200-01',
    text: 'body-100-01',
    bold: 'body-100-01',
    buttonSize: 'large',
    secondary: { appearance: 'outline', variant: 'light' },
  },
});

/** What a drawer holds that asks a question with two answers. */
export const TwoChoices = ({ title, paragraphs, primary, secondary, buttonSize }: TwoChoicesProps) => {
  const look = useLook();
  const button = ({ label, ...choice }: Choice) => (
    <Button fixedWidth size={buttonSize ?? look.buttonSize} {...choice}>
      {label}
    </Button>
  );
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pb: 's8' }}>
      <Typography appearance={look.title} sx={{ mb: 's6' }}>
        {title}
      </Typography>
      <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's5', mb: 's10' }}>
        {paragraphs.map((text) => (
          <ComposableTypography key={text} text={text} baseProps={{ appearance: look.text }} tags={{ b: { appearance: look.bold } }} />
        ))}
      </Box>
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ gap: 's4' }}>
        {button(primary)}
        {button({ ...look.secondary, ...secondary })}
      </Box>
    </Box>
  );
};
