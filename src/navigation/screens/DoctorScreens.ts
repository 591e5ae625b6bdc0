/** The doctor's own screens. */
export {};
