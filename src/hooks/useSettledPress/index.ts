export { useSettledPress } from "./useSettledPress";
