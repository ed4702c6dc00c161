export { useKeyboardVisibility } from "./useKeyboardVisibility";
export { useOnMount } from "./useOnMount";
export { useSettledPlaces } from "./useSettledPlaces";
export { useViewLayoutHeight } from "./useViewLayoutHeight";
