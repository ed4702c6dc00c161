export { TaxCard } from "./TaxCard";
export { TaxEditBottomSheet } from "./TaxEditBottomSheet";
