export { ProductServiceSection } from "./ProductServiceSection";
