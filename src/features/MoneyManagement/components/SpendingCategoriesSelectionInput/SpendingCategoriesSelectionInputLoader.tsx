import { MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE, open } from "@/navigation/routes";
import {
	getAllSpendingCategoriesFromGroups,
	useMoneyManagementAccountGroupedSpendingCategories,
} from "../../hooks/useGroupedSpendingCategories";
import { SpendingCategoriesSelectionInput } from "./SpendingCategoriesSelectionInput";

interface SpendingCategoriesSelectionInputLoaderProps {
	record?: string;
	isEditable: boolean;
	blockedSpendingCategoryKeys: string[];
	/** The selection screen closes when this resolves, and stays when it rejects. */
	onChangeBlockedSpendingCategoryKeys: (keys: string[], previousKeys: string[]) => Promise<void>;
}

export function SpendingCategoriesSelectionInputLoader({
	record,
	isEditable,
	blockedSpendingCategoryKeys,
	onChangeBlockedSpendingCategoryKeys,
}: SpendingCategoriesSelectionInputLoaderProps) {
	const { data } = useMoneyManagementAccountGroupedSpendingCategories();
	const groups = data?.moneyManagementAccount?.spendingCategoriesByMostFrequent;
	const openSelection = () =>
		open(MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE, {
			record,
			blockedCategoryKeys: blockedSpendingCategoryKeys,
			setBlockedCategoryKeys: onChangeBlockedSpendingCategoryKeys,
		});
	return (
		<SpendingCategoriesSelectionInput
			spendingCategories={getAllSpendingCategoriesFromGroups(groups)}
			blockedSpendingCategoryKeys={blockedSpendingCategoryKeys}
			onPress={isEditable ? openSelection : undefined}
		/>
	);
}
