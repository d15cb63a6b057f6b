import { Box, type StyleRecord } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';

interface TryAgainProps {
  text: string;
  /** Of the button. */
  label: string;
  onPress: () => void;
  styles?: StyleRecord;
}

/** Stands in place of what couldn't be read. */
export const TryAgain = ({ text, label, onPress, styles }: TryAgainProps) => (
  <Box styles={{ flexDirection: 'column', alignItems: 'center', ...styles }} sx={{ p: 's7', gap: 's7' }}>
    <Typography appearance="body-100-02" textAlign="center">
      {text}
    </Typography>
    <Button appearance="outline" size="medium" onPress={onPress}>
      {label}
    </Button>
  </Box>
);
