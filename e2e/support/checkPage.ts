/**
 * What must hold on every page. The functions that `faultsAt`
 * is given run inside the page, so they can share no helper.
 */
import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { COLORS } from '@/foundation/theme/COLORS';
import type { Phone } from './Phone';

const NARROW = { width: 320, height: 640 };
const SMALL = { width: 360, height: 640 };
const USUAL = { width: 390, height: 844 };

const RULES = { 'label-content-name-mismatch': { enabled: true } };

/**
 * Colours of a text and its background. These pairs are faint, but
 * the palette was given to us with them. No other pair may be.
 */
const GIVEN_PAIRS = [
  [COLORS.PRIMARY, COLORS.BODY],
  [COLORS.NAVIGATION_ICON_INACTIVE, COLORS.BODY],
  [COLORS.NAVIGATION_ICON_INACTIVE, COLORS.WHITE],
  [COLORS.RED, COLORS.BODY],
  [COLORS.RED, COLORS.WHITE],
  [COLORS.ERROR, COLORS.BODY],
  [COLORS.ERROR, COLORS.WHITE],
  [COLORS.WHITE, COLORS.RED],
].map((pair) => pair.join(' on '));

function coloursOf({ any }: axe.NodeResult) {
  const { fgColor, bgColor }: Record<string, string | undefined> = any[0]?.data ?? {};
  return `${fgColor?.toUpperCase()} on ${bgColor?.toUpperCase()}`;
}

async function axeFindings(page: Page) {
  if (await page.evaluate('!globalThis.axe')) await page.evaluate(axe.source);
  const options = JSON.stringify({ rules: RULES, resultTypes: ['violations'] });
  const { violations } = await page.evaluate<axe.AxeResults>(`axe.run(${options})`);
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap((node) => {
      const element = node.html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
      if (id !== 'color-contrast') return [`${id}: ${element}`];
      return GIVEN_PAIRS.includes(coloursOf(node)) ? [] : [`${id}, ${coloursOf(node)}: ${element}`];
    }),
  );
}

/**
 * Finds what Tab reaches and nobody sees: focuses each stop in
 * turn, which scrolls to it, and looks at what lies on top there.
 */
function invisibleTabStops() {
  const holder = document.activeElement as HTMLElement;
  const elements = [
    ...([...document.querySelectorAll('[aria-modal]')].at(-1) ?? document).querySelectorAll<HTMLElement>('*'),
  ];
  const offsets = elements.map(({ scrollTop }) => scrollTop);
  const unseen = elements.filter((element) => {
    if (element.tabIndex < 0 || !element.checkVisibility()) return false;
    element.focus();
    if (document.activeElement !== element) return false;
    element.scrollIntoView({ block: 'nearest' });
    const { x, y, width, height } = element.getBoundingClientRect();
    const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
    // A toast lies over the header for a few seconds only.
    if (onTop?.closest('[data-testid=toast]')) return false;
    return !element.contains(onTop) || !element.checkVisibility({ opacityProperty: true });
  });
  (document.activeElement as HTMLElement).blur();
  holder.focus();
  elements.forEach((element, place) => (element.scrollTop = offsets[place]!));
  return unseen.map((element) => `invisible Tab stop: ${element.ariaLabel ?? element.textContent}`);
}

/** Finds texts and controls beyond a side of the screen, except in a row that is meant to scroll. */
function sidewaysOverflow() {
  const beyond = [
    ...document.querySelectorAll<HTMLElement>('[dir=auto], [tabindex], input, textarea'),
  ].filter((element) => {
    if (!element.checkVisibility() || element.closest('[inert]')) return false;
    for (let around = element.parentElement; around; around = around.parentElement)
      if (getComputedStyle(around).overflowX === 'auto') return false;
    const { left, right } = element.getBoundingClientRect();
    return left < -1 || right > innerWidth + 1;
  });
  return [
    ...(document.documentElement.scrollWidth > innerWidth ? ['the page scrolls sideways'] : []),
    ...beyond.map((element) => `overflows sideways: ${element.ariaLabel ?? element.textContent}`),
  ];
}

/**
 * Finds buttons that are covered or out of sight. A button may lie below
 * the edge of its area only if the area shows that one can scroll on.
 */
function hiddenButtons() {
  const front = [...document.querySelectorAll('[aria-modal]')].at(-1) ?? document;
  return [...front.querySelectorAll<HTMLElement>('[data-testid=buttonContainer]')].flatMap((button) => {
    if (!button.checkVisibility() || button.closest('[inert], [role=list]')) return [];
    let area = button.parentElement;
    while (area && getComputedStyle(area).overflowY !== 'auto') area = area.parentElement;
    const edges = (area ?? document.body).getBoundingClientRect();
    const { x, width, top, bottom } = button.getBoundingClientRect();

    // An area that can be pulled to refresh lies one level deeper.
    const saysSo = [area?.parentElement, area?.parentElement?.parentElement].some((frame) =>
      frame?.querySelector(':scope > [data-testid=moreBelow]'),
    );
    if (bottom > edges.bottom + 1 && !saysSo) return [`out of sight: ${button.ariaLabel}`];
    const isCovered = [top + 2, bottom - 2]
      .filter((y) => y > edges.top + 1 && y < edges.bottom - 1)
      .flatMap((y) => [0.25, 0.5, 0.75].map((share) => document.elementFromPoint(x + width * share, y)))
      // A toast lies over the header for a few seconds only.
      .filter((onTop) => !onTop?.closest('[data-testid=toast]'))
      // A disabled button lets the pointer through to what holds it.
      .some((onTop) => !button.contains(onTop) && !onTop?.contains(button));
    return isCovered ? [`covered: ${button.ariaLabel}`] : [];
  });
}

/** Pages glide in and measure themselves a moment late, so a fault counts only when it stays. */
async function lasting(find: () => Promise<string[]>) {
  let faults = await find();
  for (let tries = 0; faults.length > 0 && tries < 10; tries++) {
    await setTimeout(200);
    faults = await find();
  }
  return faults;
}

async function faultsAt(page: Page, size: typeof USUAL, find: () => string[]) {
  await page.setViewportSize(size);
  const faults = await lasting(() => page.evaluate(find));
  return faults.map((fault) => `${size.width} × ${size.height}, ${fault}`);
}

/** Fails on what axe-core finds, on an invisible Tab stop, on sideways overflow, and on a button that is hidden. */
export async function checkPage(phone: Phone, name: string) {
  const { page } = phone;
  const ownSize = page.viewportSize()!;
  await page
    .getByRole('progressbar', { name: phone.t('Generic:loading') })
    .first()
    .waitFor({ state: 'hidden' });
  await phone.screenshot(name);
  const faults = [
    ...(await faultsAt(page, NARROW, sidewaysOverflow)),
    ...(await faultsAt(page, SMALL, hiddenButtons)),
    ...(await faultsAt(page, USUAL, hiddenButtons)),
    ...(await faultsAt(page, USUAL, invisibleTabStops)),
    ...(await lasting(() => axeFindings(page))),
  ];
  await page.setViewportSize(ownSize);
  assert.deepEqual(faults, [], `On ${name}:\n${faults.join('\n')}`);
}
