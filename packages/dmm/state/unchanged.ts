export { unchanged } from '@vantor/core/state';
