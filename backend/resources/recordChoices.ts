/*
 * Serves the fixed lists from which a patient chooses when he fills in his health records. The
 * simple lists share one handler, and the specimens of a lab type have a route of their own
 * because they depend on the type.
 */
import { signedInPatient } from '../http/caller';
import * as input from '../http/input';
import { resource } from '../http/resource';
import { found } from '../refusals';
import * as lists from '../seeds/recordChoices';
import { nameOption, specimenView, textOption } from '../views/healthRecordView';

export const recordChoices = resource({
  'GET /api/lab/types': 'patient',
  'GET /api/lab/type/:id/specimens': 'patient',
  'GET /api/procedure/names': 'patient',
  'GET /api/procedure/locations': 'patient',
  'GET /api/procedure/types': 'patient',
  'GET /api/medication/routes': 'patient',
  'GET /api/medication/frequencies': 'patient',
});

// Each row joins a path to its list and to the view that suits its entries. A new simple list
// needs a row here and an entry in the access table above.
for (const [path, list, view] of [
  ['/api/lab/types', lists.labTypes, nameOption],
  ['/api/procedure/names', lists.procedureNames, textOption],
  ['/api/procedure/locations', lists.procedureLocations, textOption],
  ['/api/procedure/types', lists.procedureTypes, textOption],
  ['/api/medication/routes', lists.medicationRoutes, nameOption],
  ['/api/medication/frequencies', lists.medicationFrequencies, nameOption],
] as const) {
  recordChoices.get(path, (c) => {
    signedInPatient(c);
    return c.json(list.map((choice) => view(c, choice)));
  });
}

recordChoices.get('/api/lab/type/:id/specimens', (c) => {
  signedInPatient(c);
  const wanted = input.wholeNumber(c.req.param('id'));
  // An unknown lab type is refused, whereas a known one without specimens gives an empty list.
  const { id } = found(lists.labTypes.find((type) => type.id === wanted));
  return c.json(
    lists.specimens.filter(({ labTypeId }) => labTypeId === id).map((each) => specimenView(c, each)),
  );
});
