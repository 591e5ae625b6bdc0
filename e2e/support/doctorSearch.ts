import type { Phone } from './Phone';

export const DOCTOR_PAGES = /\/api\/doctor\/all\/paginated/;
export const GENERAL_MEDICINE = { specialityId: 1 };

export const doctorCards = ({ page }: Phone) => page.getByRole('listitem').filter({ visible: true });
export const doctorCard = (phone: Phone, name: string) => doctorCards(phone).filter({ hasText: name });

/** Collects the query of every request for doctors from now on, without its language. */
export function doctorQueries({ page }: Phone) {
  const queries: string[] = [];
  page.on('request', (request) => {
    if (DOCTOR_PAGES.test(request.url()))
      queries.push(decodeURI(request.url().replace(/^.*langKey=..&?/, '')));
  });
  return queries;
}

/** Scrolls the doctor list down, a screen at a time, until the condition holds. */
export async function scrollUntil({ page }: Phone, reached: () => Promise<boolean> | boolean) {
  const list = page.getByRole('list').filter({ visible: true });
  while (!(await reached())) {
    await list.evaluate((element) => {
      element.scrollTop += element.clientHeight;
      return new Promise((resolve) => setTimeout(resolve, 60));
    });
  }
}
