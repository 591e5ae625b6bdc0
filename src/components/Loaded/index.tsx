import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SIZES } from '@/foundation/theme';
import type { Reading } from '@/store/useRead';
import { Error } from '../Error';
import { Loading } from '../Loading';
import { NoDataFound } from '../NoDataFound';
import { RetryRow } from '../RetryRow';

interface LoadedProps<Data> {
  read: Pick<Reading<Data>, 'data' | 'failed' | 'reload'>;
  skeleton?: ReactNode;
  /** Shown in place of a list without items. */
  empty?: ReactNode;
  /** The children are form fields, which have a bottom margin. The row about a failure then takes the same one. */
  isForm?: boolean;
  children: (data: Data) => ReactNode;
}

/** Shows a read in each of its states: loading, failed with a button to try again, empty, or loaded. */
export function Loaded<Data>({
  read: { data, failed, reload },
  skeleton = <Loading />,
  empty = <NoDataFound noDataImage />,
  isForm = false,
  children,
}: LoadedProps<Data>) {
  const isEmpty = Array.isArray(data) && data.length === 0;
  if (failed && (data === null || isEmpty)) return <Error onRefresh={reload} />;
  if (data === null) return skeleton;
  if (isEmpty) return empty;
  return (
    <>
      {/* Data from an earlier read stays in view, but must not pass for the newest. */}
      {failed && <RetryRow onRetry={reload} style={isForm && styles.overFields} />}
      {children(data)}
    </>
  );
}

const styles = StyleSheet.create({ overFields: { marginBottom: SIZES.INPUT_MARGIN_BOTTOM } });
