import { doubt, isInDoubt, UNREADABLE_ANSWER } from './failure';

const saysNothing = (answer: unknown) => answer === '{}' || JSON.stringify(answer) === '{}';

/**
 * An update or a delete, which may be sent again without harm, so that its doubt needs no memory: where the
 * answer is lost, `readBack` gives what stands on the server if that is what was asked for.
 */
export async function settled<Answer>(sent: Promise<Answer>, readBack: () => Promise<Answer | undefined>) {
  try {
    const answer = await sent;
    if (saysNothing(answer)) throw doubt(UNREADABLE_ANSWER);
    return answer;
  } catch (failure) {
    const found = isInDoubt(failure) ? await readBack().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}
