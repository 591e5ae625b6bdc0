/** Lets every answer that is already on its way reach the store. */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 10));
