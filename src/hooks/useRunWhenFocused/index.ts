export { useRunWhenFocused } from "./useRunWhenFocused";
