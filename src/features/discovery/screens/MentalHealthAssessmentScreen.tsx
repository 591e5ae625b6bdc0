/*
 * Connects the list of self-tests to the store and to the links that open them.
 */
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import { openLink } from '@/platform/links';
import { useAppSelector } from '@/store/useAppSelector';
import { MentalHealthAssessment, type SelfTest } from './MentalHealthAssessment';

/** Opens a test of an outside form service, which keeps the answers. */
async function openSelfTest(test: SelfTest) {
  // A falsy result from `openLink` is only logged, so the screen stays as it was and shows no
  // message.
  if (!(await openLink(ServiceConfig.SELF_TEST_FORMS[test]))) console.error("Couldn't load page");
}

export function MentalHealthAssessmentScreen() {
  const isLoggedIn = useAppSelector((state) => state.LoginReducer.isLoggedIn);
  return <MentalHealthAssessment isLoggedIn={isLoggedIn} onOpen={openSelfTest} />;
}
