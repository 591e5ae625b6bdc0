import type { ComponentType } from 'react';

/** The page of components is for developers, in a browser: the phones' bundles leave it out. */
export const ComponentsPage: ComponentType | undefined = undefined;
