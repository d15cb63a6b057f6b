import svgpath from 'svgpath';

/** Artwork made smaller or larger, with its centre at the given point of the grid. */
export const scaled = (path: string, scale: number, x = 12, y = 12): string =>
  svgpath(path).translate(-12, -12).scale(scale).translate(x, y).round(2).toString();

/** Wide artwork, whose strokes reach past the grid, drawn down to it. */
export const fitted = (path: string): string => scaled(path, 15 / 16);

export const turned = (path: string, degrees: number): string => svgpath(path).rotate(degrees, 12, 12).round(2).toString();

export const mirrored = (path: string): string => svgpath(path).scale(-1, 1).translate(24, 0).round(2).toString();
