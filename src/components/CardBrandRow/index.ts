export { CardBrandRow } from "./CardBrandRow";
