import { AppRegistry } from 'react-native';
import { Root } from './Root.tsx';

AppRegistry.registerComponent('OrvalistvqVantor', () => Root);
