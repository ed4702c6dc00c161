import { useMemo } from "react";
import { useIntl } from "react-intl";
import {
	getSpendingCategoryGroups,
	type SpendingCategory,
	type SpendingCategoryGroups,
} from "../../hooks/useGroupedSpendingCategories";
import { messages } from "./messages";

/** The name of each group, followed by its categories. */
export function useMapSectionListFromGroupedSpendingCategories(
	groups: SpendingCategoryGroups | undefined,
): (string | SpendingCategory)[] {
	const { formatMessage } = useIntl();
	return useMemo(() => {
		const titles: Partial<Record<string, string>> = {
			mostFrequent: formatMessage(messages.mostFrequentSectionListHeaderTitle),
			other: formatMessage(messages.otherCategoriesSectionListHeaderTitle),
		};
		return getSpendingCategoryGroups(groups).flatMap(([name, categories]) => [
			titles[name] ?? name,
			...categories,
		]);
	}, [groups, formatMessage]);
}
