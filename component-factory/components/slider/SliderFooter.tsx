import { Box, type SliderShade, withTheme, type WithTheme } from '@component-factory/base';
import { Typography } from '#typography/index.ts';

type SliderFooterProps = { shade: SliderShade; disabled: boolean; minValueDescription?: string; maxValueDescription?: string };

const Footer = ({
  theme: { slider },
  shade,
  disabled,
  minValueDescription,
  maxValueDescription,
}: SliderFooterProps & { theme: WithTheme<'slider'> }) => {
  const { container, typography } = slider.valueDescription;
  const look = { ...typography, ...slider.shades[shade].valueDescription[disabled ? 'disabled' : 'enabled'] };
  return (
    <Box styles={{ width: '100%', justifyContent: 'space-between', ...container.styles }}>
      <Typography {...look}>{minValueDescription}</Typography>
      <Typography {...look}>{maxValueDescription}</Typography>
    </Box>
  );
};

/** What the ends of the bar stand for. */
export const SliderFooter = withTheme('slider')(Footer);
