/** Phones load the app with their script: a push that wakes them needs its handler at once. */
export { App } from './App';
