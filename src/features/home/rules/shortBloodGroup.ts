/** "AB-positive" as "AB+"; "" for anything else. */
export function shortBloodGroup(bloodGroup?: string | null) {
  const [group, rhesus = ''] = bloodGroup?.split('-') ?? [];
  if (rhesus.includes('positive')) return `${group}+`;
  return rhesus.includes('negative') ? `${group}-` : '';
}
