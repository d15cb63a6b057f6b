import { View } from 'react-native';

export const Root = () => <View />;
