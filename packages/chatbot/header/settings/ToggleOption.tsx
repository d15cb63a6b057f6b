import { Box, type SxRecord } from '@component-factory/base';
import { ToggleButton, Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';

interface ToggleOptionProps {
  label: string;
  description?: string;
  on: boolean;
  disabled: boolean;
  onPress: () => void;
}

interface Look {
  label: TypographyProps;
  description: TypographyProps;
  descriptionArea?: SxRecord;
}

const useLook = createLook<Look>({
  tvq: {
    label: { appearance: 'body-100-02' },
    description: { appearance: 'microcopy-100-02', colorsLevel: 'neutralPrimary' },
    descriptionArea: { pr: 58 },
  },
  qx: {
    label: { appearance: 'subtitle-100-02' },
    description: { appearance: 'microcopy-100-01', colorsLevel: 'secondary' },
  },
});

/** A choice with its switch. */
export const ToggleOption = ({ label, description, on, disabled, onPress }: ToggleOptionProps) => {
  const look = useLook();
  return (
    <Box sx={{ mv: 's6' }} styles={{ flexDirection: 'column' }}>
      <Box styles={{ justifyContent: 'space-between', alignItems: 'center' }}>
        <Box styles={{ flexDirection: 'column', width: '80%' }}>
          <Typography {...look.label}>{label}</Typography>
        </Box>
        <ToggleButton on={on} disabled={disabled} onPress={onPress} accessibility={{ accessibilityLabel: label }} />
      </Box>
      {description && (
        <Box sx={{ mt: 's4', ...look.descriptionArea }} styles={{ flexDirection: 'column' }}>
          <Typography {...look.description}>{description}</Typography>
        </Box>
      )}
    </Box>
  );
};
