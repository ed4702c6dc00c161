export { SafeScrollView } from "./SafeScrollView";
