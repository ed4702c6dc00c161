import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { ActionItem } from "@/tessaline";
import type { SpendingCategory } from "../../hooks/useGroupedSpendingCategories";
import { messages } from "./messages";

/** One line has no room for more. */
const SHOWN = 5;

interface SpendingCategoriesSelectionInputProps {
	/** None while they aren't known. */
	spendingCategories: readonly Pick<SpendingCategory, "key" | "title">[];
	blockedSpendingCategoryKeys: readonly string[];
	/** Without it the row is only there to read. */
	onPress?: () => void;
}

/** What a card may be used for. */
export function SpendingCategoriesSelectionInput({
	spendingCategories,
	blockedSpendingCategoryKeys,
	onPress,
}: SpendingCategoriesSelectionInputProps) {
	const { formatMessage } = useIntl();
	const allowed = spendingCategories.filter(
		({ key }) => !blockedSpendingCategoryKeys.includes(key),
	);
	// A card for fuel only must not look for a moment as if it could buy anything.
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
