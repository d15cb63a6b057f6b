import 'react-native-get-random-values';
import 'react-native-url-polyfill/auto';
import 'intl-pluralrules';
import { Environment } from '@vantor/core/config';
import { AppRegistry, LogBox } from 'react-native';
import { Root } from './Root.tsx';

if (Environment.ENVIRONMENT === 'production') {
  const nothing = () => undefined;
  Object.assign(console, { log: nothing, warn: nothing, error: nothing, debug: nothing, trace: nothing });
  LogBox.ignoreAllLogs();
}

AppRegistry.registerComponent('OrvalistvqVantor', () => Root);
