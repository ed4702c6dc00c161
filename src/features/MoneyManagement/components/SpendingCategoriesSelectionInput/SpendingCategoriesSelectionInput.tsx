import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem } from "@/tessaline";
import type { SpendingCategory } from "../../hooks/useGroupedSpendingCategories";
import { messages } from "./messages";

/** More names don't fit on one line. */
const MAX_VISIBLE_TITLES = 5;

interface SpendingCategoriesSelectionInputProps {
	/** Empty while they are loading. */
	spendingCategories: readonly Pick<SpendingCategory, "key" | "title">[];
	blockedSpendingCategoryKeys: readonly string[];
	/** Without it, the row is read-only. */
	onPress?: () => void;
}

/** The spending categories that a card allows. */
export function SpendingCategoriesSelectionInput({
	spendingCategories,
	blockedSpendingCategoryKeys,
	onPress,
}: SpendingCategoriesSelectionInputProps) {
	const { formatMessage } = useIntl();
	const allowedCategories = spendingCategories.filter(
		({ key }) => !blockedSpendingCategoryKeys.includes(key),
	);
	// While the categories load, a restricted card mustn't look unrestricted.
	const isLoadingRestrictedCard =
		!spendingCategories.length && blockedSpendingCategoryKeys.length > 0;
	const visibleTitles = allowedCategories.slice(0, MAX_VISIBLE_TITLES).map(({ title }) => title);
	const allowedCategoriesText =
		allowedCategories.length === spendingCategories.length
			? formatMessage(messages.allSpendingCategoriesSelectedDisplayText)
			: visibleTitles.join(", ");
	return (
		<ActionItem
			actionIcon="longArrowRight"
			actionIconAlignment="center"
			onPress={onPress}
			testID="spendingCategoriesActionItem"
		>
			<TitledDetail
				title={formatMessage(messages.spendingCategoriesSelectionTitle)}
				displayText={isLoadingRestrictedCard ? " " : allowedCategoriesText}
				displayTextMaxLines="single"
			/>
		</ActionItem>
	);
}
