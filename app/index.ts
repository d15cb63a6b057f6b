import 'react-native-get-random-values';
import 'react-native-url-polyfill/auto';
import 'intl-pluralrules';
import NetInfo from '@react-native-community/netinfo';
import { Environment } from '@vantor/core/config';
import { AppRegistry, LogBox } from 'react-native';
import { Root } from './Root.tsx';

if (Environment.ENVIRONMENT === 'production') {
  const nothing = () => undefined;
  Object.assign(console, { log: nothing, warn: nothing, error: nothing, debug: nothing, trace: nothing });
  LogBox.ignoreAllLogs();
}

// The module asks only whether there is a connection, not how far it reaches. Later, this would silence those who listen already.
NetInfo.configure({ reachabilityShouldRun: () => false });

AppRegistry.registerComponent('OrvalistvqVantor', () => Root);
