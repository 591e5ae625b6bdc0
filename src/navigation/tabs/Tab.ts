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
  /** The colour of its pages; `BODY` unless said. */
  page?: string;
  /** What the guided tour says of this tab. */
  tourStep?: { name: string; order: number; text: string };
}
