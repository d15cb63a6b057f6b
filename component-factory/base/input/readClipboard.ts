import Clipboard from '@react-native-clipboard/clipboard';

export const readClipboard = (): Promise<string> => Clipboard.getString();
