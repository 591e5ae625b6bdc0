/** A page comes from no store. */
export const latestStoreVersion = async (): Promise<string | undefined> => undefined;
