/*
 * Draws a titled section for each export of the two skeleton modules, so those modules must export
 * nothing but components that need no props.
 */
import { Block } from '@/components/Block';
import * as CardSkeletons from '@/components/fixedNames/CardSkeletons';
import * as ListSkeletons from '@/components/ListSkeletons';
import { Section } from './Section';

export function SkeletonSection() {
  return Object.entries({ ...ListSkeletons, ...CardSkeletons }).map(([name, Placeholder]) => (
    <Section key={name} title={name}>
      <Block height={320}>
        <Placeholder />
      </Block>
    </Section>
  ));
}
