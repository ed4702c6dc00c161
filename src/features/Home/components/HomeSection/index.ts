export { HomeSection } from "./HomeSection";
