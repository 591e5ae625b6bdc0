import type { Choices } from '@/components/ChoiceField';
import type { Read } from '@/foundation/request';
import type { RootState } from '@/store/rootReducer';
import { useRead, type notYet } from '@/store/useRead';
import type { LookupOption } from '../state/types';

type Lookups = RootState['DataForAddingHealthRecordsReducer'];

/** One of the server's lists, for a `ChoiceField`. Once loaded it is not asked for again. */
export function useLookup<Payload>(
  lookup: Read<Payload, LookupOption[], Lookups>,
  ...[payload]: Payload extends void ? [] : [Payload | typeof notYet]
): Choices {
  const read = useRead(lookup, (state) => state.DataForAddingHealthRecordsReducer, payload as Payload, {
    when: 'missing',
  });
  return { ...read, data: read.data && read.data.map(({ id, label }) => ({ id, name: label })) };
}
