import { ApiClient, Endpoints, usablePage, withQuery } from '@/foundation/api';
import { isRTL } from '@/foundation/i18n';
import { operation, takePage, type Pagination } from '@/foundation/request';
import type { DoctorDTO, PageRecord } from '@/records';
import { slimmedForList } from './slimmedForList';
import type { DoctorCriteria } from '../types';

type PageRequest = DoctorCriteria & { pageNumber?: number };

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

export const doctorList = operation({
  type: 'FETCH_ALL_DOCTORS',
  names: { reset: 'RESET_ALL_DOCTORS' },
  field: 'allDoctors',
  run: async (asked: PageRequest) => {
    const page = usablePage(
      await ApiClient.getRequestDataWithoutAuth<PageRecord<DoctorDTO>>(searchUrl(asked)),
    );
    return { ...page, content: page.content.map(slimmedForList) };
  },
});

export const {
  request: fetchAllDoctorsAction,
  success: fetchAllDoctorsSuccessAction,
  failure: fetchAllDoctorsErrorAction,
  toggle: fetchAllDoctorsSuccessOrErrorToggleAction,
  reset: resetAllDoctorsAction,
} = doctorList;

const idle = {
  isLoadingAllDoctors: false,
  successAllDoctors: false,
  errorAllDoctors: false,
  fetchFirstTimeAllDoctors: false,
};
const empty = {
  allDoctors: null as DoctorDTO[] | null,
  paginationInfo: null as Pagination | null,
  askedPageAllDoctors: 0,
  errorMessageAllDoctors: null as unknown,
};

// The server sorts by the nearest free slot, so a booking between two pages can move a doctor onto both.
const eachOnce = (doctors: DoctorDTO[]) => [
  ...new Map(doctors.map((doctor) => [doctor.id, doctor])).values(),
];

/** The list's share of `AppointmentBookingReducer`. */
export const doctorListFields = {
  initial: { ...idle, ...empty, fetchFirstTimeAllDoctors: true },
  on: {
    [doctorList.types.request]: (_: unknown, { payload }: { payload: PageRequest }) => ({
      ...idle,
      isLoadingAllDoctors: true,
      askedPageAllDoctors: payload.pageNumber ?? 0,
    }),
    [doctorList.types.success]: (state: typeof empty, { payload }: { payload: PageRecord<DoctorDTO> }) => {
      const held = { items: state.allDoctors, pagination: state.paginationInfo };
      const taken = takePage(held, payload, state.askedPageAllDoctors);
      if (taken === held) return { ...idle, errorAllDoctors: true };
      return {
        ...idle,
        successAllDoctors: true,
        allDoctors: eachOnce(taken.items ?? []),
        paginationInfo: taken.pagination,
      };
    },
    [doctorList.types.failure]: (_: unknown, { error }: { error: unknown }) => ({
      ...idle,
      errorAllDoctors: true,
      errorMessageAllDoctors: error,
    }),
    [doctorList.types.toggle]: () => idle,
    [doctorList.types.reset]: () => ({ ...idle, ...empty }),
  },
};
