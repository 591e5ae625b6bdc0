/** A seed that names a missing record should stop the start, not show up later as an odd answer. */
export function byId<Item extends { id: number }>(items: Item[], id: number) {
  const item = items.find((candidate) => candidate.id === id);
  if (!item) throw new Error(`The seeds have no record ${id}.`);
  return item;
}
