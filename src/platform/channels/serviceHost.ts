/** Phones use the service's own hosts, which the library knows by the cluster. */
export const serviceHost = {};
