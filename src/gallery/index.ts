import type { ComponentType } from 'react';

/** The page of all components is for developers, in a browser: the phones' bundles leave it out. */
export const ComponentsPage: ComponentType | undefined = undefined;
