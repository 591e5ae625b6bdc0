import type { Phone } from './Phone';

/** Ends each page's guided tour as soon as it is in the way. Use it for a phone whose user has seen no tour yet. */
export const skipTours = ({ page }: Phone) =>
  page.addLocatorHandler(
    page.getByRole('button', { name: /^(Skip|Finish|تخطي الكل|الإنتهاء)$/ }).first(),
    // The press may fail, because the tour has ended by itself or lies under a dialog.
    (button) => button.dispatchEvent('click', undefined, { timeout: 1000 }).catch(() => {}),
  );
