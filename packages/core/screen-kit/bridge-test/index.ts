export { NativeModuleTestPage } from './NativeModuleTestPage.tsx';
