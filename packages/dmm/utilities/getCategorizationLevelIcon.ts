import { AurelleIconSet } from '@component-factory/icons';

/** Each level's glyph, with the percentage of categorised transactions below which it ends. */
const LEVELS = [
  { end: 51, icon: AurelleIconSet.Beginner },
  { end: 75, icon: AurelleIconSet.Apprentice },
  { end: 90, icon: AurelleIconSet.Mentor },
  { end: 100, icon: AurelleIconSet.Expert },
];

export const getCategorizationLevelIcon = (percentage: number) => {
  const level = percentage >= 0 ? LEVELS.find(({ end }) => percentage < end) : undefined;
  return (level?.icon ?? AurelleIconSet.Master).Fill;
};
