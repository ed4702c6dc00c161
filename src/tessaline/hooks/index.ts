export { useIsScreenReaderEnabled } from "../platform/screenReader";
export { useKeyboardVisibility } from "./useKeyboardVisibility";
export { useOnMount } from "./useOnMount";
export { useViewLayoutHeight } from "./useViewLayoutHeight";
