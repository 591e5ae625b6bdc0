/** The phone's back key does nothing until the returned function is called. */
export type HoldBackKey = () => () => void;
