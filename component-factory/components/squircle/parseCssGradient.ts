type Point = { x: number; y: number };
export type CssGradient = {
  colors: readonly string[];
  /** Shares of the width and the height. */
  start: Point;
  end: Point;
};

const GRADIENT = /^\s*linear-gradient\((.*)\)\s*;?\s*$/s;
const BETWEEN_ARGUMENTS = /,(?![^(]*\))/;
const STOP_POSITION = /(\s+-?[\d.]+(%|px))+$/;
const ANGLE = /^(-?[\d.]+)(deg|turn|rad)$/;
const DEGREES = { deg: 1, turn: 360, rad: 180 / Math.PI };

const SIDES: Readonly<Record<string, number | undefined>> = { top: 0, right: 90, bottom: 180, left: 270 };

/** Clockwise from the top; nothing for an argument that is a colour. */
const parseAngle = (argument: string): number | undefined => {
  const [, amount, unit] = ANGLE.exec(argument) ?? [];
  if (amount && unit) return Number(amount) * DEGREES[unit as keyof typeof DEGREES];
  if (!argument.startsWith('to ')) return undefined;
  const [first = 180, second = first] = argument
    .slice(3)
    .split(/\s+/)
    .map((side) => SIDES[side]);
  const isAcrossTop = Math.abs(first - second) > 180;
  return (first + second) / 2 + (isAcrossTop ? 180 : 0);
};

/** Reads a style sheet's linear gradient; its colours stand at equal distances. */
export const parseCssGradient = (text: string): CssGradient | undefined => {
  const body = GRADIENT.exec(text)?.[1];
  if (body === undefined) return undefined;
  const [first = '', ...rest] = body.split(BETWEEN_ARGUMENTS).map((argument) => argument.trim());
  const angle = parseAngle(first);
  const colors = (angle === undefined ? [first, ...rest] : rest).map((color) => color.replace(STOP_POSITION, '')).filter(Boolean);
  if (colors.length === 0) return undefined;

  const turn = ((angle ?? 180) * Math.PI) / 180;
  const [x, y] = [Math.sin(turn), -Math.cos(turn)];
  const reach = (Math.abs(x) + Math.abs(y)) / 2; // as far as the corners
  return { colors, start: { x: 0.5 - x * reach, y: 0.5 - y * reach }, end: { x: 0.5 + x * reach, y: 0.5 + y * reach } };
};
