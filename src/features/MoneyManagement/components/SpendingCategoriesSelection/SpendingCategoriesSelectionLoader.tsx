import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useParams } from "@/navigation/routes";
import { useMoneyManagementAccountGroupedSpendingCategories } from "../../hooks/useGroupedSpendingCategories";
import { messages } from "./messages";
import { SpendingCategoriesSelection } from "./SpendingCategoriesSelection";

export function SpendingCategoriesSelectionLoader() {
	const { formatMessage } = useIntl();
	const { record, blockedCategoryKeys, setBlockedCategoryKeys } = useParams(
		"MoneyManagementSpendingCategoriesSelection",
	);
	const { data, loading, error, refetch } = useMoneyManagementAccountGroupedSpendingCategories();
	const groups = data?.moneyManagementAccount?.spendingCategoriesByMostFrequent;
	return (
		<>
			<NavigationHeader
				title={formatMessage(messages.navigationHeaderTitle)}
				withStickyOverviewHeader
			/>
			{groups ? (
				<SpendingCategoriesSelection
					record={record}
					groupedSpendingCategories={groups}
					blockedCategoryKeys={blockedCategoryKeys}
					setBlockedCategoryKeys={setBlockedCategoryKeys}
				/>
			) : (
				<LoadAndError loading={loading} error={error ?? !loading} onRetry={refetch} />
			)}
		</>
	);
}
