import type { TextInputChangeEvent } from 'react-native';

/** Where the caret stands after an edit. */
export const caretOf = ({ nativeEvent }: TextInputChangeEvent): number | undefined => nativeEvent.selection?.end;
