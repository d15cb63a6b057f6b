import { Box } from '@component-factory/base';
import { Chip, MountOpacity } from '@component-factory/components';
import { without } from 'es-toolkit';

type FeedbackChipsProps = {
  labels: readonly string[];
  /** In the order in which they were chosen. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
};

/** Suggestions to choose from. */
export const FeedbackChips = ({ labels, chosen, onChange }: FeedbackChipsProps) => (
  <MountOpacity styles={{ marginTop: 40, flexWrap: 'wrap', justifyContent: 'center' }} sx={{ mh: 's7' }}>
    {labels.map((label, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- a label may come twice
      <Box key={index} sx={{ mh: 's4', mb: 's6' }}>
        <Chip
          appearance="primary"
          size="large"
          label={label}
          selected={chosen.includes(label)}
          onPress={() => onChange(chosen.includes(label) ? without(chosen, label) : [...chosen, label])}
        />
      </Box>
    ))}
  </MountOpacity>
);
