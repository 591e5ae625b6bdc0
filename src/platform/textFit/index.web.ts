import { textGrowth } from '@/foundation/theme';
import type { ShrinkToFit } from './types';

/** Of the usual size, whatever the system's text size. */
const SMALLEST_SCALE = 0.7 / textGrowth();
const STEP = 0.5;

export const shrinkToFit: ShrinkToFit = (text) => {
  if (!(text instanceof HTMLElement)) return;
  const ownSize = text.style.fontSize;

  const fit = () => {
    text.style.fontSize = ownSize;
    let size = parseFloat(getComputedStyle(text).fontSize);
    const smallest = size * SMALLEST_SCALE;
    while (size > smallest && isCut(text)) {
      size = Math.max(size - STEP, smallest);
      text.style.fontSize = `${size}px`;
    }
  };

  // A change of size from within the observer's own call would be reported as a loop.
  new ResizeObserver(() => requestAnimationFrame(fit)).observe(text);
  new MutationObserver(fit).observe(text, { characterData: true, childList: true, subtree: true });
  fit();
  void document.fonts.ready.then(fit);
};

// `scrollWidth` is rounded, and a fraction too much is enough for the dots.
function isCut(text: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(text);
  const { paddingLeft, paddingRight } = getComputedStyle(text);
  const room = text.getBoundingClientRect().width - parseFloat(paddingLeft) - parseFloat(paddingRight);
  return words.getBoundingClientRect().width > room + 0.02;
}
