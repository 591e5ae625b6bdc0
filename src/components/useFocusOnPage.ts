import { useEffect } from 'react';
import { focus } from '@/platform/focus';

/** Takes the focus to the top whenever another page or step shows. */
export const useFocusOnPage = (pageOrStep: unknown) => useEffect(() => focus.moveToPage(), [pageOrStep]);
