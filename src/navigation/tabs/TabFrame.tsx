/** Phones take the tabs behind away by themselves. */
export { ScreenFrame as TabFrame } from "../stacks/ScreenFrame";
