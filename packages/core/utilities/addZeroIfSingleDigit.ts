export const addZeroIfSingleDigit = (value: number): string => String(value).padStart(2, '0');
