/*
 * Loads the gallery page only when it is first rendered.
 */
import { lazy } from 'react';

/**
 * `lazy` expects a default export, and the page has a named one.
 */
export const ComponentsPage = lazy(async () => ({
  default: (await import('./ComponentsPage')).ComponentsPage,
}));
