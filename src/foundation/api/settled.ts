import { isInDoubt } from './failure';
import { answered } from './sendWrite';

/**
 * An update or a delete, which may be sent again without harm, so that its doubt needs no memory: where the
 * answer is lost, `readBack` gives what stands on the server if that is what was asked for.
 */
export async function settled<Answer>(sent: Promise<Answer>, readBack: () => Promise<Answer | undefined>) {
  try {
    return await answered(sent);
  } catch (failure) {
    const found = isInDoubt(failure) ? await readBack().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  }
}
