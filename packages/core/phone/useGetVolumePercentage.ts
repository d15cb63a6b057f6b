const LOUD = 12;
const HIGHEST = 10;

/** How high the bars of a voice stand, from 0 to 10, for a volume of `useVoiceRecognition`. */
export const useGetVolumePercentage = (volume = 0, { minVolumePercentage = 0 }: { minVolumePercentage?: number }): number => {
  const height = volume > 0 ? Math.min(volume / LOUD, 1) * HIGHEST : 0;
  return Math.max(height, minVolumePercentage);
};
