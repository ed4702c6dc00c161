export { TapToPaySection } from "./TapToPaySection";
