export { ErrorBoundaryModalNestra } from './ErrorBoundaryModalNestra.tsx';
