/** Phones have the faces built in: see `app.config.ts`. */
export function installFonts(): void {}
