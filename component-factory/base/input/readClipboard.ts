import { Clipboard } from 'react-native';

export const readClipboard = (): Promise<string> => Clipboard.getString();
