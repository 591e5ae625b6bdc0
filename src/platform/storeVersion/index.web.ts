/** A web page comes from no app store. */
export const latestStoreVersion = async (): Promise<string | undefined> => undefined;
