/** What a read gives back when nobody is signed in: its run ends quietly, with the toggle. */
export const notSignedIn = Symbol('not signed in');
