/** Not needed on a phone, where the user pulls the list itself. */
export const listenForPull = (_onPull: () => void) => () => {};
export const pullDown = () => {};
