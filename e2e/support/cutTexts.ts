/**
 * The texts on show that cannot be read whole: cut short, broken within a word, reaching beyond the box that is drawn
 * around them, or lying on another. Runs inside the page.
 */
export function cutTexts() {
  const faults: string[] = [];
  // Texts measured so far. Each new text is compared with these before it joins them, so a pair is
  // looked at once.
  const placed: { name: string; box: DOMRect; scroller: Element | null }[] = [];
  const pen = document.createElement('canvas').getContext('2d')!;
  const range = document.createRange();

  for (const text of document.querySelectorAll<HTMLElement>('[dir=auto], input, textarea')) {
    const name = (text.textContent || text.getAttribute('placeholder') || '').slice(0, 60);
    // A toast lies over the header for a few seconds only.
    if (!name || text.parentElement!.closest('[dir=auto], [inert], [data-testid=toast]')) continue;
    if (!text.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const { font, overflowX, paddingLeft, paddingRight } = getComputedStyle(text);

    if (text instanceof HTMLInputElement || text instanceof HTMLTextAreaElement) {
      pen.font = font;
      // `clientWidth` includes the padding: an input 200 wide with 10 on either side leaves 180
      // for the hint.
      const room = text.clientWidth - parseFloat(paddingLeft) - parseFloat(paddingRight);
      if (!text.value && text instanceof HTMLInputElement && pen.measureText(name).width > room)
        faults.push(`cut hint: ${name}`);
      continue;
    }

    const isLimited = overflowX !== 'visible';
    // Only a box that clips can cut its text. The slack of 1 and 2 pixels absorbs rounding.
    if (isLimited && (text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 2))
      faults.push(`cut: ${name}`);

    const nodes = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
    while (nodes.nextNode()) {
      const { data } = nodes.currentNode as Text;
      // A run of more than 20 letters is measured in pieces, so a break that falls between two
      // pieces is not reported.
      for (const { 0: word, index } of data.matchAll(/[\p{L}\p{M}]{2,20}/gu)) {
        range.setStart(nodes.currentNode, index);
        range.setEnd(nodes.currentNode, index + word.length);
        // The box around a word on one line is about one line high, and a broken word spans two.
        // At a font size of 16 the limit is 35.2.
        if (range.getBoundingClientRect().height > parseFloat(getComputedStyle(text).fontSize) * 2.2)
          faults.push(`broken, "${word}": ${name}`);
      }
    }

    range.selectNodeContents(text);
    // Text that is not clipped can spill out of its element, so there the drawn text is measured
    // instead.
    const box = (isLimited ? text : range).getBoundingClientRect();
    let scroller = text.parentElement;
    let frame: DOMRect | undefined;
    // Climbs to the nearest scroller and keeps the innermost ancestor with a background or a left
    // border as the frame. The scroller itself is never the frame, since its content may rightly
    // reach beyond it.
    while (scroller && !/auto|scroll/.test(getComputedStyle(scroller).overflow)) {
      const { backgroundColor, borderLeftWidth } = getComputedStyle(scroller);
      if (backgroundColor !== 'rgba(0, 0, 0, 0)' || parseFloat(borderLeftWidth) > 0)
        frame ??= scroller.getBoundingClientRect();
      scroller = scroller.parentElement;
    }
    // A line that runs against the page's direction lets its last space hang over the edge.
    if (frame && (box.left < frame.left - 6 || box.right > frame.right + 6))
      faults.push(`wider than its box: ${name}`);
    if (frame && (box.top < frame.top - 4 || box.bottom > frame.bottom + 4))
      faults.push(`higher than its box: ${name}`);
    for (const other of placed) {
      const width = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left);
      const height = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top);
      // Texts in different scrollers are not compared, because one may be scrolled out of view
      // behind the other. Line boxes may touch a little: an overlap 5 high passes, one of 7 is
      // reported if it is also wider than 2.
      if (other.scroller === scroller && width > 2 && height > 6) faults.push(`on "${other.name}": ${name}`);
    }
    placed.push({ name, box, scroller });
  }
  return faults;
}
