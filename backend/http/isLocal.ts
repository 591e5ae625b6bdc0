const LOCAL_NAMES = ['localhost', '127.0.0.1'];

const isOnThisMachine = (address: string) =>
  URL.canParse(address) && LOCAL_NAMES.includes(new URL(address).hostname);

/**
 * Whether a request comes from a page or a program of this machine. Any web page that the tester opens can send
 * requests here too, even by a domain of its own that points to this address. Only browsers send an `origin`.
 */
export const isLocal = ({ host, origin }: { host?: string; origin?: string }) =>
  isOnThisMachine(`http://${host}`) && (origin === undefined || isOnThisMachine(origin));
