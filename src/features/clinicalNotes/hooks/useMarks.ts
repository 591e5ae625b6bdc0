import { useState } from 'react';
import type { Lab, LabCategory, LabSubCategory } from '@/records';
import type { SelectedLab } from '../rules/selection';

/**
 * The labs that the doctor ticks while a category is open. They join the selection at each `commit`, and also when
 * a sub-category is opened or closed. Leaving the category drops the ticks made since then.
 */
export function useMarks(
  category: LabCategory,
  selected: SelectedLab[],
  onCommit: (labs: SelectedLab[]) => void,
) {
  const [marked, setMarked] = useState(() => selected.map(({ id }) => id));
  const [openId, setOpenId] = useState<number>();
  const [added, setAdded] = useState<{ lab: Lab; to: number }[]>([]);

  // A lab that was just added shows at once, before the catalogue has been read again.
  const subCategories = category.labs.map((sub) => {
    const newLabs = added.filter(({ lab, to }) => to === sub.id && !sub.labs.some(({ id }) => id === lab.id));
    return { ...sub, labs: [...sub.labs, ...newLabs.map(({ lab }) => lab)] };
  });

  function commit(ids = marked) {
    const chosen = subCategories.flatMap(({ labs }) => labs).filter(({ id }) => ids.includes(id));
    onCommit(chosen.map(({ id, name }) => ({ id, name })));
  }

  return {
    subCategories,
    openId,
    isMarked: ({ id }: Lab) => marked.includes(id),
    flip: ({ id }: Lab) =>
      setMarked((ids) => (ids.includes(id) ? ids.filter((each) => each !== id) : [...ids, id])),
    commit: () => commit(),
    toggleOpen({ id }: LabSubCategory) {
      setOpenId(id === openId ? undefined : id);
      commit();
    },
    markAll({ id, labs }: LabSubCategory) {
      if (labs.length === 0) return;
      const ids = [...marked, ...labs.map((lab) => lab.id)];
      setMarked(ids);
      setOpenId(openId === undefined ? id : undefined);
      commit(ids);
    },
    append: (lab: Lab, to: number) =>
      setAdded((held) => [...held.filter((each) => each.lab.id !== lab.id), { lab, to }]),
  };
}
