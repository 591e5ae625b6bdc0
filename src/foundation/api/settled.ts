import { isInDoubt } from './failure';

/**
 * An update or a delete, which may be sent again without harm, so that its doubt needs no memory: where the
 * answer is lost, `readBack` gives what stands on the server if that is what was asked for.
 */
export const settled = <Answer>(sent: Promise<Answer>, readBack: () => Promise<Answer | undefined>) =>
  sent.catch(async (failure): Promise<Answer> => {
    const found = isInDoubt(failure) ? await readBack().catch(() => undefined) : undefined;
    if (found === undefined) throw failure;
    return found;
  });
