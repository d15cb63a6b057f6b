export * from './inTheme.tsx';
