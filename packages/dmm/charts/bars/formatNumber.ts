const THOUSAND = 1000;
const MILLION = 1_000_000;

/** With one decimal at most, always rounded up. */
const inUnits = (value: number, unit: number, locale: string) =>
  (Math.ceil((value * 10) / unit) / 10).toLocaleString(locale, { useGrouping: false });

/** An amount beside the chart's lines, as short as it goes. */
export const formatNumber = (value: number, locale: string): string => {
  if (value > MILLION) return `${inUnits(value, MILLION, locale)} M`;
  if (value > THOUSAND) return `${inUnits(value, THOUSAND, locale)} K`;
  return String(Math.ceil(value) || 0);
};
