export { SafeComponent } from './SafeComponent.tsx';
