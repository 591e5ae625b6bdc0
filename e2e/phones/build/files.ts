import type { Os } from '../Os';

export const FOLDER = '.cache/roads';
/** Where the native projects are generated, each in a folder of its platform. */
export const PROJECTS = '.cache/projects';

export const bundleFile = (os: Os, release: boolean) => `${FOLDER}/${os}${release ? '.release' : ''}.js`;
export const offerFile = (os: Os) => `${FOLDER}/${os}.json`;
/** The paths of the modules that the tests have run since the bundle was made, one a line. */
export const modulesRunFile = (os: Os) => `${FOLDER}/${os}.run.txt`;
