export { SpendingCategoriesSelectionInput as SpendingCategoriesSelectionRow } from "./SpendingCategoriesSelectionInput";
export { SpendingCategoriesSelectionInputLoader as SpendingCategoriesSelectionInput } from "./SpendingCategoriesSelectionInputLoader";
