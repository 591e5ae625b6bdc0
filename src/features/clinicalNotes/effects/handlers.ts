import { catalogues } from './catalogues';
import { visitChanges } from './visitChanges';

export const clinicalNotesHandlers = [...catalogues, ...visitChanges];
