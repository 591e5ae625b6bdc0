const slot = 'id startTime endTime fee isSlotFree';
const recentAvailability = `hasAvailabilityForClinic onlineAvailabilities{minFee# availabilities{${slot}}}
  clinicAvailabilities{clinicId clinicNameEn clinicNameAr clinicDescription~{phone} clinicAddress~? minFee#
  clinicSubscription availabilities{${slot}}}`;
const doctor = `id firstName lastName biography user{id imageUrl} specialities{specialityId specialityName isPrimary years}
  doctorRatingCount yearOfExperience bookingCommission certifications{title year}`;
/** Only the lists of doctors are sure to hold the summary of a doctor's hours. */
const listedDoctor = `${doctor} recentAvailability~{${recentAvailability}}`;
const clinic = 'id name nameAr doctorStatus';
const prescription = `id medicationBrandDTO{id nameEn nameAr} medicationRouteDTO{id name} medicationFrequencyDTO{id name nameAr}
  medicationFrequencyUnitDTO{id nameEn nameAr} medicationDurationDTO{id nameEn nameAr} medicationDurationUnitDTO{id nameEn nameAr}
  appointmentPrescriptionMeta{otherMedicationName otherRouteName} note`;
const appointment = `appointmentId patientId status paymentStatus commissionCollected fee promoPaid startTime endTime createdAt
  appointmentType clinic{id name} videoMode audioMode messageMode chatOnly problemDetails diagnosis
  followUpInstructions doctorNotes prescription rejectReason doctorCallStatus timeSlot
  doctor{id firstName lastName gender user{id imageUrl}}
  patient{id firstName lastName gender dateOfBirth bloodGroup user{id imageUrl phoneNumber}}
  patientMeta{firstName lastName phone age gender}
  appointmentGeneralMeta{currentChatExtensionRequestStatus chatChannelUrl}
  appointmentPrescriptionDTO{${prescription}} appointmentLabDTOs*`;
const account =
  'user{id phoneNumber email imageUrl langKey balance promoBalance settings{emailNotifications smsNotifications}}';
const patient = `id firstName lastName dateOfBirth gender bloodGroup height weight bloodDonor ${account}`;
const certificate = 'id doctorId title year uploadLocation';
const ownDoctor = `id firstName lastName gender dateOfBirth biography medicalLicenseNumber type public commissionRate
  specialities{id doctorId isPrimary specialityId specialityName years primarySpecialityId}
  certifications{${certificate}} ${account}`;
const countedSpeciality = 'specialityId specialityName specialityIcon numOfDoctors specialityDesc';
const files = '~{fileName contentType url uuid}';
const page = (content: string) =>
  `content!{${content}} first last number numberOfElements sort totalElements totalPages`;

/**
 * The members that each answer is sure to have. The first address that fits counts; an answer that fits none stays
 * whole. After a name: `{…}` its own members, `*` any members, `#` a number that may be text, `~` JSON text, `~?`
 * JSON text that may be empty, `!` a list that is sent even when it is empty.
 */
export const PROMISED_ANSWERS: readonly (readonly [address: RegExp, members: string])[] = [
  [
    /GET .*appointment\/rating\/get/,
    'ratingId callQuality accurateDiagnosis effectiveness effectiveAnswering punctuality problemExplanation comments',
  ],
  [/GET .*appointment\/all\/paginated/, page(appointment)],
  [/GET .*appointment\/(patient|doctor|previous)\//, appointment],
  [/GET .*doctor\/all\/paginated/, page(listedDoctor)],
  [/GET .*clinic\/doctors\/all\/paginated/, page(listedDoctor)],
  [/GET .*doctor\/get\/medicalSupport/, 'id firstName lastName user{id}'],
  [/GET .*doctor\/get\//, `${doctor} recentAvailability~?`],
  [/GET .*rating\/getAllByDoctor/, 'date comments'],
  [
    /GET .*availability\/public/,
    'availabilityId startDateTime endDateTime fee clinicId clinicName clinicPhone clinicSubscriptionType',
  ],
  [/POST .*appointment\/patient\/add/, 'appointmentId'],
  [/POST .*codes\/completeValidation/, 'credit'],
  [
    /GET .*doctor\/getavailability/,
    'availabilityId startTime endTime recursive timeSlot clinic{id name} fee',
  ],
  [/GET .*checkAvailability/, 'available'],
  [/GET .*clinic\/all\/paginated/, page(clinic)],
  [/GET .*clinic\/doctor/, clinic],
  [/(GET|PUT) .*patient\/(profile|get|update)/, patient],
  [/(GET|PUT) .*doctor\/(fullProfile|update$)/, ownDoctor],
  [/(POST|PUT) .*certification\/doctor/, certificate],
  [/GET .*speciality\/getall/, 'id name parentId icon'],
  [/GET .*getDoctorCount\/secondary/, countedSpeciality.replace('numOfDoctors ', '')],
  [/GET .*getDoctorCount/, countedSpeciality],
  [/GET .*instantAppointment\/getSpecialty/, 'specialty_id doctorCount'],
  [
    /GET .*instantAppointment\/getDoctors/,
    `specialty_id patientCount fee recentAvailability~{${recentAvailability}} doctorDTO{id firstName lastName user*
     specialities{specialityId specialityName isPrimary} yearOfExperience doctorRatingCount}`,
  ],
  [
    /POST .*instantAppointment\/getPatientData/,
    'channelName problemDetails status decline_reason isPayWithPromo promoMeta appointmentId',
  ],
  [/GET .*getInstantDoctor/, 'channel_name roomEndTime patientCount'],
  [
    /POST .*instantAppointment\/changeStatus/,
    'status user_id problem_details patient{id firstName lastName user{phoneNumber}}',
  ],
  [/POST .*startEncounter/, 'appointmentId'],
  [/GET .*getListOfAllPatients/, 'user_id patient_Name problem_details'],
  [
    /GET .*agora\/rtc/,
    'agoraAppId tokenInformation{channelName token appointmentDTO{endTime doctorId status}}',
  ],
  [/GET .*encounter\/join/, 'chatid'],
  [/GET .*encounter\/session/, 'chatId'],
  [/GET .*chat_message\/view/, 'messageId message date fromUser'],
  [/GET .*hti\/getAvailableNumber/, 'id sipServer'],
  [/GET .*notification/, 'id type subType refId seen message meta createdAt'],
  [
    /GET .*payment\/(patient|doctor)\/history/,
    'transactionType promo amount status paymentMethod appointmentId createdAt transactionMeta~{currencyUsedMeta*}',
  ],
  [/POST .*sadad\/validateCustomer/, 'invoiceNo result{transactionId total}'],
  [/GET .*patient\/condition/, 'id name comments startDate endDate appointmentId patientId'],
  [
    /GET .*api\/lab(\/patient\/\d+)?$/,
    `id labType{id name} patientLabTypeSpecimenDTO{labTypeSpecimen{id labSpecimen{name}}} nameOther specimenTypeOther
     description dateRecorded imageUrl${files}`,
  ],
  [/GET .*api\/medicalReport/, `id issuedBy comments dateIssued imageUrl${files}`],
  [
    /GET .*api\/procedure(\/patient\/\d+)?$/,
    `id name{id text} nameOther type{id text} location{id text} description dateRecorded imageUrl${files}`,
  ],
  [
    /GET .*api\/medication(\/patient\/\d+)?$/,
    `id name strength doctorDirections route{id name} frequency{id name} startDate endDate imageUrl${files}`,
  ],
  [/GET .*genericHealthRecord/, `id name description appointment{appointmentId} patient* fileUrl${files}`],
  [/POST .*api\/(lab|medicalReport|procedure|medication|genericHealthRecord|patient\/condition)$/, 'id'],
];
