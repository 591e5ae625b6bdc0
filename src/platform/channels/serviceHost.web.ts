import { BuildConfig } from '../../foundation/config/BuildConfig';

const { hostname, port, protocol } = new URL(BuildConfig.BASE_URL);
const isSecure = protocol === 'https:';
const servicePort = Number(port) || (isSecure ? 443 : 80);

/** The local back end has a stand-in for the channels service. */
export const serviceHost = {
  wsHost: hostname,
  wsPort: servicePort,
  wssPort: servicePort,
  forceTLS: isSecure,
};
