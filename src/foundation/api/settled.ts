import { isInDoubt } from './failure';
import { answered } from './sendWrite';

/**
 * For an update or a delete. If the answer is lost, `readBack` looks on the server, and gives what is stored there if
 * that is what was asked for. Otherwise the write fails, and can be sent again without harm.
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
