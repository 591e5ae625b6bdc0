/** The one place from which screens and effects take the creators of any feature. */
export * from './creators';
export * as ActionCreators from './creators';
