/**
 * Ends the command with one sentence that says what to do.
 * @returns {never}
 */
export function stop(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}
