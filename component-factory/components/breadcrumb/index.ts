export { Breadcrumb, type BreadcrumbProps } from './Breadcrumb.tsx';
export type { BreadcrumbEntry } from './BreadcrumbItem.tsx';
