export interface VectorMarkupProps {
  /** A whole SVG document of the app's own. Never hand it markup from outside. */
  markup: string;
  width: number;
  height: number;
  /** What `currentColor` stands for. */
  color?: string;
}

export interface VectorFileProps {
  /** An imported SVG file, or the address of one. */
  source: number | { uri: string };
  width: number;
  height: number;
}
