import { useEffect, useState, type FunctionComponent } from 'react';
import { Loading } from '@/components/Loading';

/**
 * A screen whose code is loaded when it first shows. Not `React.lazy`, which holds its fallback for
 * a third of a second and never tries a failed load again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
): FunctionComponent<Props> {
  let loaded: { Screen?: FunctionComponent<Props>; error?: unknown } = {};

  return function LazyScreen(props: Props) {
    const [{ Screen, error }, setOutcome] = useState(loaded);
    useEffect(() => {
      if (Screen) return;
      load().then(
        (screen) => setOutcome((loaded = { Screen: screen })),
        (thrown: unknown) => setOutcome({ error: thrown }),
      );
    }, [Screen]);

    if (error) throw error;
    return Screen ? <Screen {...props} /> : <Loading />;
  };
}
