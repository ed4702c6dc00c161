export const SLOWNESS = 40_000;
const [x, y] = [-60, -32];
/** Where the picture has got to when it turns back. */
export const DRIFT = [{ translateX: x }, { translateY: y }];
