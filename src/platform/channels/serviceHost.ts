/** The service's own hosts, which follow from the cluster. */
export const serviceHost = {};
