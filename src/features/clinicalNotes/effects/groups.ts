import { cataloguesSaga } from './catalogues';
import { visitChangesSaga } from './visitChanges';

export const clinicalNotesGroups = [cataloguesSaga, visitChangesSaga];
