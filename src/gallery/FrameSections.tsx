import { CardSection } from './CardSection';
import { CarouselSection } from './CarouselSection';
import { HeaderSection } from './HeaderSection';
import { ListSection } from './ListSection';
import { ModalSection } from './ModalSection';
import { SkeletonSection } from './SkeletonSection';
import { StateSection } from './StateSection';
import { ToastSection } from './ToastSection';
import { TourSection } from './TourSection';

/** The components that frame a screen, lie over it, or show in place of its content. */
export function FrameSections() {
  return (
    <>
      <HeaderSection />
      <CardSection />
      <CarouselSection />
      <ToastSection />
      <ModalSection />
      <TourSection />
      <StateSection />
      <ListSection />
      <SkeletonSection />
    </>
  );
}
