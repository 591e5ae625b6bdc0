import type { Translations } from '../en';

export const userTypeModal: Translations['userTypeModal'] = {
  mainTitle: 'هل أنت طبيب أم مريض؟',
  contButton: 'متابعة',
};
