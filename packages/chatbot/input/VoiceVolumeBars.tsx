import { useGetVolumePercentage } from '@vantor/core/phone';
import { AudioVisualizer } from '@vantor/core/widgets/audio';

const QUIET = { minVolumePercentage: 0.1 };

/** The customer's voice. */
export const VoiceVolumeBars = ({ volume }: { volume: number }) => (
  <AudioVisualizer numberOfBars={28} value={useGetVolumePercentage(volume, QUIET)} />
);
