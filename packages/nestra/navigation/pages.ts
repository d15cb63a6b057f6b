import type { ComponentType } from 'react';
import type { NestraParamList } from '#routes/NestraParamList.ts';

export type NestraRoute = keyof NestraParamList;

/** A page under its component's name: `{ DashboardPage }`. */
export type PageCatalogue = Readonly<Record<string, ComponentType>>;

/** A route, or what customers under age see in the dashboard's place. */
export type PageName = NestraRoute | 'visualizationProfile';

/** The page of each route; a route without one isn't in the navigation. */
export const pages: Partial<Record<PageName, PageCatalogue>> = {};
