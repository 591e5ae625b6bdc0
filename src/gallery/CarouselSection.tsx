/*
 * Puts each illustration on its own page of a carousel with dots below. The index lives here: the
 * carousel reports a change through `onIndexChange`, and the new value goes back to both the
 * carousel and the dots, which keeps them in step.
 */
import { useState } from 'react';
import { Block } from '@/components/Block';
import { Carousel } from '@/components/Carousel';
import { PageDots } from '@/components/Carousel/PageDots';
import { Illustration, type IllustrationName } from '@/components/Illustration';
import { illustrations } from '@/components/Illustration/illustrations';
import { Panel } from './Panel';
import { Section } from './Section';

/**
 * `Object.keys` is typed as plain strings, hence the cast. The order of the keys is the order of
 * the pages.
 */
const NAMES = Object.keys(illustrations) as IllustrationName[];

export function CarouselSection() {
  const [index, setIndex] = useState(0);
  return (
    <Section title="Carousel, Illustration">
      <Panel>
        <Block height={180}>
          <Carousel index={index} onIndexChange={setIndex}>
            {NAMES.map((name) => (
              <Block key={name} flex middle>
                <Illustration name={name} />
              </Block>
            ))}
          </Carousel>
        </Block>
        <PageDots count={NAMES.length} index={index} />
      </Panel>
    </Section>
  );
}
