import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem } from "@/tessaline";
import type { SpendingCategory } from "../../hooks/useGroupedSpendingCategories";
import { messages } from "./messages";

/** More names don't fit on one line. */
const SHOWN = 5;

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
	const allowed = spendingCategories.filter(
		({ key }) => !blockedSpendingCategoryKeys.includes(key),
	);
	// While the categories load, a restricted card mustn't look unrestricted.
	const isUnknown = !spendingCategories.length && blockedSpendingCategoryKeys.length > 0;
	const titles = allowed.slice(0, SHOWN).map(({ title }) => title);
	const text =
		allowed.length === spendingCategories.length
			? formatMessage(messages.allSpendingCategoriesSelectedDisplayText)
			: titles.join(", ");
	return (
		<ActionItem
			actionIcon="longArrowRight"
			actionIconAlignment="center"
			onPress={onPress}
			testID="spendingCategoriesActionItem"
		>
			<TitledDetail
				title={formatMessage(messages.spendingCategoriesSelectionTitle)}
				displayText={isUnknown ? " " : text}
				displayTextMaxLines="single"
			/>
		</ActionItem>
	);
}
