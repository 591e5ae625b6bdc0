import assert from 'node:assert/strict';
import type { Device } from '../native/Device';

const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

export function playRichText({ os, screen }: Device) {
  const surface = () => screen.shown().findLast(({ name }) => name === 'EnrichedTextInputView');
  /** A line in the editor's HTML. On Android the editor writes all that is not ASCII as numbers. */
  const escaped = (line: string) =>
    line.replace(
      os === 'android' ? /[&<>]|[^ -~]/g : /[&<>]/g,
      (sign) => SIGNS[sign] ?? `&#${sign.charCodeAt(0)};`,
    );

  return {
    surface,
    /** Replaces all that the editor holds. Each line becomes a paragraph. */
    type(lines: string[]) {
      const view = surface();
      assert.ok(view, 'No editor shows');
      const paragraphs = lines.map((line) => `<p>${escaped(line)}</p>\n`).join('');
      screen.send(view, 'topInputFocus');
      screen.send(view, 'topChangeHtml', { value: `<html>\n${paragraphs}</html>` });
    },
    answers: {},
  };
}
