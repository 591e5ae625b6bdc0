import type { FunctionComponent } from 'react';
import type { IconName } from '@/components/Icon';
import type { TranslationKey } from '@/foundation/i18n';
import type { RouteName } from '@/foundation/routes';

export interface Tab {
  name: RouteName;
  content: FunctionComponent<object>;
  label: TranslationKey;
  icon: IconName;
  /** The large red disc in the middle of the bar. */
  centre?: boolean;
  /** The colour of its pages, by default `COLORS.BODY`. */
  page?: string;
  /** The step of the guided tour that explains this tab. */
  tourStep?: { name: string; order: number; text: string };
}
