const letter = (outline: string) => `<path d="${outline}" stroke="currentColor" stroke-width="6.2"/>`;

/** The wordmark in layers. Each fades in from `at`, a share of the duration, and glides down by `drop`. */
export const splashLogoAnimation = {
  durationMs: 3600,
  /** The share of the duration that one layer takes to arrive. */
  arrival: 0.14,
  canvas: { width: 172, height: 64 },
  layers: [
    {
      at: 0,
      drop: 0,
      shape: '<path d="M10 26.5 26 55.8 47.5 32.3" stroke="currentColor" stroke-width="6.8"/>',
    },
    {
      at: 0.1,
      drop: 0,
      shape: '<circle cx="41.2" cy="26.7" r="8.2" stroke="currentColor" stroke-width="6.8"/>',
    },
    { at: 0.2, drop: 28, shape: '<circle cx="41.2" cy="7.5" r="4.2" fill="#E63946"/>' },
    { at: 0.32, drop: -8, shape: letter('M64 33.9V55.5M64 24.7v.01') },
    { at: 0.38, drop: -8, shape: letter('M76.5 33.9V55.5M76.5 43.6a9.7 9.7 0 0 1 9.7-9.7') },
    { at: 0.44, drop: -8, shape: letter('M93.2 44.7H114.8A10.8 10.8 0 1 0 111 52.8') },
    { at: 0.5, drop: -8, shape: letter('M129.2 26.3V49a6.5 6.5 0 0 0 6.5 6.5h1.1M123.8 34.4H136.8') },
    {
      at: 0.56,
      drop: -8,
      shape: letter('M165.9 33.9V55.5M165.9 44.7A10.8 10.8 0 1 1 144.3 44.7a10.8 10.8 0 0 1 21.6 0'),
    },
  ],
};
