import { needsParams } from "@/components/NeedsParams";
import { SpendingCategoriesSelectionLoader } from "./SpendingCategoriesSelectionLoader";

export const SpendingCategoriesSelection = needsParams(
	["setBlockedCategoryKeys"],
	SpendingCategoriesSelectionLoader,
);
