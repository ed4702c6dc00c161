export { PressableLine } from "./PressableLine";
