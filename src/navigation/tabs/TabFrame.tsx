/** Phones hide inactive tabs themselves. */
export { ScreenFrame as TabFrame } from "../stacks/ScreenFrame";
