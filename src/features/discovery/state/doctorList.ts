/*
 * Searches for doctors page by page and hands the pages to the store. A request's criteria become
 * a query, the answer is checked to be the page that was asked for, and each doctor is slimmed
 * before the page is passed on.
 */
import { ApiClient, Endpoints, usablePage, withQuery } from '@/foundation/api';
import { isRTL } from '@/foundation/i18n';
import { pagedOperation } from '@/foundation/request';
import type { DoctorDTO, PageRecord } from '@/records';
import { slimmedForList } from './slimmedForList';
import type { DoctorCriteria } from './types';

type PageRequest = DoctorCriteria & { pageNumber?: number };

/**
 * A zero or false turns into null, which is left out of the query. So page 0 is asked for without
 * a pageNumber, and at most one consultation flag is sent: chat gives only
 * messageConsultation=true.
 */
const searchUrl = ({ modeOfConsultation: mode, ...asked }: PageRequest) =>
  withQuery(Endpoints.GET_ALL_DOCTORS_PAGINATED_URL, {
    langKey: isRTL ? 'ar' : 'en',
    specialityId: asked.specialityId || null,
    pageNumber: asked.pageNumber || null,
    fullName: asked.fullName,
    gender: asked.gender,
    fee: asked.fee || null,
    videoConsultation: mode === 'video' || null,
    audioConsultation: mode === 'audio' || null,
    messageConsultation: mode === 'chat' || null,
    rating: asked.rating || null,
  });

/** The list of doctors, by pages. `AppointmentBookingReducer` holds it. */
export const doctorList = pagedOperation({
  type: 'FETCH_ALL_DOCTORS',
  names: { reset: 'RESET_ALL_DOCTORS' },
  field: 'allDoctors',
  pagination: 'paginationInfo',
  run: async (asked: PageRequest) => {
    const page = usablePage(
      await ApiClient.getRequestDataWithoutAuth<PageRecord<DoctorDTO>>(searchUrl(asked)),
    );
    return { ...page, content: page.content.map(slimmedForList) };
  },
  // Pages can overlap when doctors move between them: 1, 2 and then 2, 3 are listed as 1, 2, 3.
  idOf: (doctor) => doctor.id,
});
