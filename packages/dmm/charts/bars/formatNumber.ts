const THOUSAND = 1000;
const MILLION = 1_000_000;

/** With one decimal at most, always rounded up. */
const inUnits = (value: number, unit: number) => Math.ceil((value * 10) / unit) / 10;

/** An amount beside the chart's lines, as short as it goes. */
export const formatNumber = (value: number): string => {
  if (value > MILLION) return `${inUnits(value, MILLION)} M`;
  if (value > THOUSAND) return `${inUnits(value, THOUSAND)} K`;
  return String(Math.ceil(value) || 0);
};
