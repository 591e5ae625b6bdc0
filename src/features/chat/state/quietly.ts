/** For requests whose failure does no harm, such as telling the other person that the user is typing. */
export const quietly = (request: Promise<void>) => void request.catch(() => {});
