/** A native module's methods, each with whether it answers by a promise. */
export type Methods = Record<string, boolean>;

/** The modules and views that exist on the native side of one platform. */
export interface Offer {
  modules: Record<string, Methods>;
  expoModules: Record<string, Methods>;
  views: string[];
}
