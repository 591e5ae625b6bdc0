import { readFileSync } from 'node:fs';
import vm from 'node:vm';

type Factory = (...args: unknown[]) => void;
type Define = (factory: Factory, id: number, dependencies: unknown, path?: string) => void;

/** The line with which Metro closes a module of a development bundle. */
const MODULE_END = /^\},\d+,.*,"([^"]+)"\);$/;

/**
 * A bundle that Metro has made. In a development bundle the
 * modules are known by their paths, in a release by numbers.
 */
export class Bundle {
  readonly defined = new Map<string, number>();
  readonly hasRun = new Set<string>();
  private readonly source: string;
  private readonly script: vm.Script;

  constructor(private readonly file: string) {
    // We drop the line that would name the bundle, in every stack trace, by the address of a development server.
    this.source = readFileSync(file, 'utf8').replace(/^\/\/# sourceURL=.*$/m, '');
    this.script = new vm.Script(this.source, { filename: file });
  }

  runIn(engine: vm.Context) {
    let watched: Define | undefined;
    Object.defineProperty(engine, '__d', {
      get: () => watched,
      set: (define: Define) => (watched = this.watching(define)),
    });
    this.script.runInContext(engine);
  }

  /** Adds to each place in a stack trace the source file that it came from. */
  withSources(stack: string) {
    const lines = this.source.split('\n');
    const sourceAt = (line: number) =>
      MODULE_END.exec(lines.slice(line - 1).find((text) => MODULE_END.test(text)) ?? '')?.[1];
    return stack.replace(
      new RegExp(`${this.file}:(\\d+):\\d+`, 'g'),
      (place, line) => `${sourceAt(Number(line))}, ${place}`,
    );
  }

  private watching(define: Define): Define {
    return (factory, id, dependencies, path = String(id)) => {
      const noteAndRun: Factory = (...args) => {
        this.hasRun.add(path);
        factory(...args);
      };
      this.defined.set(path, id);
      define(noteAndRun, id, dependencies, path);
    };
  }
}
