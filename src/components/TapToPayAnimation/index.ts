export { TapToPayAnimation } from "./TapToPayAnimation";
