/*
 * Keeps the steps that `TourStep`s register and shows one at a time in a `TourOverlay`. `start`
 * copies the registered steps in rising order into state, and an index then moves through that
 * copy until the tour stops.
 */
import { useMemo, useRef, useState, type ReactNode } from 'react';
import { useIsPageInView } from '../useIsPageInView';
import { TourContext, type Step, type Tour } from './TourContext';
import { TourOverlay } from './TourOverlay';

interface TourProviderProps {
  children: ReactNode;
  /** Moves the highlight and the tooltip down. */
  verticalOffset?: number;
  onStepChange?: (step: Step) => void;
  onStop?: () => void;
}

/** The guided tour of the `TourStep`s inside it. While a push message has led to another page, the tour is hidden. */
export function TourProvider({ children, verticalOffset = 0, onStepChange, onStop }: TourProviderProps) {
  // A ref, so that steps can come and go without rendering the provider again.
  const registered = useRef(new Set<Step>());
  const [running, setRunning] = useState<{ steps: Step[]; index: number }>();

  // The object stays the same for the provider's whole life, so effects that depend on `start` or
  // `register` do not run again.
  const tour = useMemo<Tour>(
    () => ({
      // Steps registered later do not join a running tour. With none registered, `steps[0]` is
      // undefined and no overlay shows.
      start: () =>
        setRunning({
          steps: [...registered.current].sort((one, other) => one.order - other.order),
          index: 0,
        }),
      register(step) {
        registered.current.add(step);
        return () => registered.current.delete(step);
      },
    }),
    [],
  );

  const isPageInView = useIsPageInView();
  const step = running?.steps[running.index];
  const showStep = (shown: Step) => {
    console.log(`Current step is: ${shown.name}`);
    onStepChange?.(shown);
  };
  const stop = () => {
    setRunning(undefined);
    onStop?.();
  };

  return (
    <TourContext value={tour}>
      {children}
      {step && isPageInView && (
        <TourOverlay
          step={step}
          number={running.index + 1}
          isLastStep={running.index === running.steps.length - 1}
          verticalOffset={verticalOffset}
          onShown={showStep}
          onNext={() => setRunning({ ...running, index: running.index + 1 })}
          onStop={stop}
        />
      )}
    </TourContext>
  );
}
