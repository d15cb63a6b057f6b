import { Platform } from '@component-factory/base';
import { Dimensions, StatusBar } from 'react-native';

const isAndroid = Platform.is('android');
/** Newer Android phones draw the app behind their navigation bar. */
const isBehindNavigationBar = isAndroid && Platform.version >= 35;

export const CONTENT_BOTTOM = isBehindNavigationBar ? 60 : 0;

/** What the phone's own bar takes of the screen's bottom. */
const bottomInset = () => Dimensions.get('screen').height - Dimensions.get('window').height - (StatusBar.currentHeight ?? 0);

/** How much of the drawer is seen while it asks, and while it thanks. */
export const questionHeight = (): number => (isBehindNavigationBar ? 375 : 310) + bottomInset();
export const thankYouHeight = (): number => (isAndroid ? 337 : 273) + bottomInset();
