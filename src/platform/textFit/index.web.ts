import { textGrowth } from '@/foundation/theme';
import type { ShrinkToFit } from './types';

/** A text shrinks to 0.7 of its usual size at most, whatever text size is set in the system. */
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

// We measure the words, because `scrollWidth` is rounded, and a text is cut even if only a fraction is too much.
function isCut(text: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(text);
  const { paddingLeft, paddingRight } = getComputedStyle(text);
  const room = text.getBoundingClientRect().width - parseFloat(paddingLeft) - parseFloat(paddingRight);
  return words.getBoundingClientRect().width > room + 0.02;
}
