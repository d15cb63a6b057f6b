type Lines = { numberOfLines?: number; maxNumberOfLines?: number };
const UNBOUNDED = 100;

export const checkIsMultiline = ({ numberOfLines = 1, maxNumberOfLines = 1 }: Lines, forced = false) => ({
  isMultiline: forced || numberOfLines > 1 || maxNumberOfLines > 1,
  multilineProps: { numberOfLines, maxNumberOfLines: forced ? UNBOUNDED : maxNumberOfLines },
});

export const InputUtils = {
  /** The class of a web page's input. */
  INPUT_CLASS_NAME: 'cf-input',
  checkIsMultiline,
};
