/*
 * Shows the doctor's certificates as cards, with an entry for adding one. `QualificationList`
 * picks the rows out of the profile with `certificatesOf` and has each drawn by the function given
 * as its child. The card gets the deletion itself, so the caller handles only adding and changing.
 */
import { t } from '@/foundation/i18n';
import type { DoctorCertification } from '@/records';
import { QualificationList } from '../components/QualificationList';
import { SpecialityCard } from '../components/SpecialityCard';
import { deleteCertificate } from '../state/doctorCertificate';
import { certificatesOf } from '../state/qualifications';

interface CertificationProps {
  onAdd: () => void;
  onUpdate: (certificate: DoctorCertification) => void;
}

/**
 * The key is the certificate's id, so a card keeps its state when the rows change order.
 */
export function Certification({ onAdd, onUpdate }: CertificationProps) {
  return (
    <QualificationList
      rowsOf={certificatesOf}
      addText={t('professionalProfile:addCertifications')}
      onAdd={onAdd}
    >
      {(certificate, hasJustMoved) => (
        <SpecialityCard
          key={certificate.id}
          id={certificate.id}
          name={certificate.title}
          year={certificate.year}
          picture={certificate.uploadLocation}
          onUpdate={() => onUpdate(certificate)}
          hasJustMoved={hasJustMoved}
          deletion={deleteCertificate}
        />
      )}
    </QualificationList>
  );
}
