/*
 * Shows specialities as cards, for the primary and the secondary page alike. The caller decides
 * through `rowsOf` which ones appear, and where adding and changing lead. Deleting is the same for
 * both, so it is fixed here.
 */
import type { DoctorProfile, DoctorSpeciality } from '@/records';
import { QualificationList } from '../components/QualificationList';
import { SpecialityCard } from '../components/SpecialityCard';
import { deleteSpeciality } from '../state/doctorSpeciality';

interface SpecialityListProps {
  rowsOf: (profile: DoctorProfile) => DoctorSpeciality[];
  addText: string;
  onAdd: () => void;
  onUpdate: (holding: DoctorSpeciality) => void;
}

/**
 * `onUpdate` is taken out because the cards need it, and the rest goes to the list unchanged.
 */
export function SpecialityList({ onUpdate, ...list }: SpecialityListProps) {
  return (
    <QualificationList {...list}>
      {(holding, hasJustMoved) => (
        <SpecialityCard
          key={holding.id}
          id={holding.id}
          name={holding.specialityName}
          year={holding.years}
          onUpdate={() => onUpdate(holding)}
          hasJustMoved={hasJustMoved}
          deletion={deleteSpeciality}
        />
      )}
    </QualificationList>
  );
}
