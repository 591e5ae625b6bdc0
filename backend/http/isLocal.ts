const LOCAL_NAMES = ['localhost', '127.0.0.1'];

const isOnThisMachine = (address: string) =>
  URL.canParse(address) && LOCAL_NAMES.includes(new URL(address).hostname);

/**
 * Whether a request comes from this machine's own pages and programs. Any web page that the tester opens can send
 * here too, also by a name of its own that leads to this address. Only a browser names an origin.
 */
export const isLocal = ({ host, origin }: { host?: string; origin?: string }) =>
  isOnThisMachine(`http://${host}`) && (origin === undefined || isOnThisMachine(origin));
