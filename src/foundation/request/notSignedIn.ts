/** What a read gives back when nobody is signed in. It then ends with neither success nor failure: see `perform`. */
export const notSignedIn = Symbol('not signed in');
