import type { ComponentType } from 'react';
import type { ChatbotPaths } from './ChatbotPaths.ts';

/** The page of each route; a route without one isn't in the navigation. */
export const pages: Partial<Record<ChatbotPaths, ComponentType>> = {};
