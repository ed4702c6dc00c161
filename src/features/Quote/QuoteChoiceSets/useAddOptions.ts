import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import {
	isMultipleSelection,
	type PickedLineItem,
	type UnsavedLineItem,
} from "@/features/LineItem";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	LINE_ITEM_SELECTOR_ROUTE,
	open,
	QUOTE_CREATE_LINE_ITEM_UPSERT_ROUTE,
} from "@/navigation/routes";
import { appendOptions, type ChoiceSet } from "./choiceSet";
import { messages } from "./messages";

/** Opens the list of products. Several selected ones are added at once. A single one opens the line item's form first. */
export function useAddOptions(onAdded?: () => void) {
	const { formatMessage } = useIntl();
	const { advancedQuoting } = useQuotePermissions();
	const { getValues, setValue } = useFormContext<ChoiceSet>();

	function addLineItems(lineItems: readonly UnsavedLineItem[]) {
		const options = getValues("options") ?? [];
		setValue("options", appendOptions(options, lineItems), { shouldDirty: true });
		onAdded?.();
	}

	return () =>
		open(LINE_ITEM_SELECTOR_ROUTE, {
			showImages: advancedQuoting,
			multiSelect: { addButtonText: formatMessage(messages.addToChoiceSet) },
			handleSelection(selected: PickedLineItem | PickedLineItem[]) {
				if (!isMultipleSelection(selected)) return undefined;
				addLineItems(selected.map(({ saveToProductsAndServices: _, ...lineItem }) => lineItem));
				return Promise.resolve();
			},
			postSelectRoute: QUOTE_CREATE_LINE_ITEM_UPSERT_ROUTE,
			postSelectRouteParams: {
				isOption: true,
				handleSubmit: (lineItem: UnsavedLineItem) => addLineItems([lineItem]),
			},
		});
}
