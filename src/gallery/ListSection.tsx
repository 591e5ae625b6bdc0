/*
 * Imitates a paged list without a server. Reaching the end or refreshing sets `isLoading`, which
 * starts a timer in the effect; when it fires, the list grows and loading ends.
 */
import { useEffect, useState } from 'react';
import { Block } from '@/components/Block';
import { FlatListPagination } from '@/components/FlatListPagination';
import { IconTextCard } from '@/components/IconTextCard';
import { SIZES } from '@/foundation/theme';
import { Section } from './Section';

const PAGE = 12;
/**
 * The count runs 12, 24, 31: the third page would make 36 and is cut. At 31, `onEndReached` no
 * longer starts loading.
 */
const LAST = 31;
const ANSWER_MS = 800;

export function ListSection() {
  const [count, setCount] = useState(PAGE);
  const [isLoading, setLoading] = useState(false);

  useEffect(() => {
    if (!isLoading) return;
    const answer = setTimeout(() => {
      // Uses the count held at that moment, so a refresh during the wait starts again from 0 and
      // gives 12.
      setCount((held) => Math.min(held + PAGE, LAST));
      setLoading(false);
    }, ANSWER_MS);
    // Stops a waiting answer when the section unmounts, so it cannot set state afterwards.
    return () => clearTimeout(answer);
  }, [isLoading]);

  return (
    <Section title="FlatListPagination">
      <Block height={200}>
        <FlatListPagination
          nestedScrollEnabled
          data={Array.from({ length: count }, (_, index) => index + 1)}
          renderItem={({ item }) => <IconTextCard text={String(item)} />}
          numColumns={2}
          columnWrapperStyle={{ gap: SIZES.BASE / 2 }}
          isLoading={isLoading}
          onEndReached={() => setLoading(count < LAST)}
          refresh={() => {
            // Empties the list first, so the answer brings the first page and does not add to the
            // old items.
            setCount(0);
            setLoading(true);
          }}
        />
      </Block>
    </Section>
  );
}
