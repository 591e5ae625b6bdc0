export const AppManifest = { name: 'viretaApp', displayName: 'Vireta' };
