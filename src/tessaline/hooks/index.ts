export { useBlockTouchesAfterMove } from "./useBlockTouchesAfterMove";
export { useKeyboardVisibility } from "./useKeyboardVisibility";
export { useOnMount } from "./useOnMount";
export { useViewLayoutHeight } from "./useViewLayoutHeight";
