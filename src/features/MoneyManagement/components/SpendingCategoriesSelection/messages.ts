import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.SpendingCategoriesSelection";

export const messages = {
	navigationHeaderTitle: {
		id: `${id}.navigationHeaderTitle`,
		defaultMessage: "Spending categories",
	},
	buttonLabel: { id: `${id}.buttonLabel`, defaultMessage: "Save" },
	mostFrequentSectionListHeaderTitle: {
		id: `${id}.mostFrequentSectionListHeaderTitle`,
		defaultMessage: "Frequently selected",
	},
	otherCategoriesSectionListHeaderTitle: {
		id: `${id}.otherCategoriesSectionListHeaderTitle`,
		defaultMessage: "Other categories",
	},
	minimumErrorBannerText: {
		id: `${id}.minimumErrorBannerText`,
		defaultMessage: "Turn on at least one spend category for this card",
	},
	allCategoriesSelectedText: {
		id: `${id}.components.SpendingCategoryListHeader.allCategoriesSelectedText`,
		defaultMessage: "All turned on",
	},
	numberOfActiveCategoriesSelectedText: {
		id: `${id}.components.SpendingCategoryListHeader.numberOfActiveCategoriesSelectedText`,
		defaultMessage: "{activatedCategoriesCount} turned on",
	},
	turnAllOnInteractiveText: {
		id: `${id}.components.SpendingCategoryListHeader.turnAllOnInteractiveText`,
		defaultMessage: "Turn on all",
	},
	turnAllOffInteractiveText: {
		id: `${id}.components.SpendingCategoryListHeader.turnAllOffInteractiveText`,
		defaultMessage: "Turn off all",
	},
	seeBreakdownInteractableText: {
		id: `${id}.components.SpendingCategoryListItem.seeBreakdownInteractableText`,
		defaultMessage: "See breakdown",
	},
} satisfies Record<string, MessageDescriptor>;
