/** On a phone a finger pulls the list itself. */
export const listenForPull = (_onPull: () => void) => () => undefined as void;
