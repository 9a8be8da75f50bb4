/** Ends what was begun by the call that gave it, such as listening to an event. */
export type Off = () => void;
