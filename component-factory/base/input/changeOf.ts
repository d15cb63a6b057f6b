import type { TextInputChangeEvent } from 'react-native';

/** What the platform tells of an edit beside the new text. */
export type InputChange = {
  caret?: number;
  isForwards?: boolean;
  isUndo?: boolean;
};

export const changeOf = ({ nativeEvent }: TextInputChangeEvent): InputChange => ({ caret: nativeEvent.selection?.end });
