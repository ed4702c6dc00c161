/** On a phone a finger pulls the list itself. */
export const listenForPull = (_onPull: () => void) => () => {};
export const pullDown = () => {};
