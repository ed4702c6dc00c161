import { useCallback } from "react";
import { useIntl } from "react-intl";
import {
	isMultipleSelection,
	type PickedLineItem,
	useAddPickedLineItems,
	WorkObjectEnum,
} from "@/features/LineItem";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	LINE_ITEM_SELECTOR_ROUTE,
	open,
	QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE,
} from "@/navigation/routes";
import { confirmSignatureRemoval } from "@/utils/removalAlert";
import { useLatest } from "@/utils/useLatest";
import { type Quote, useHasQuoteSignature } from "../../../../hooks";
import { messages } from "./messages";

/** Returns a function that opens the list of products, and adds the selected ones to the quote. */
export function useAddLineItems(quote: Quote): () => void {
	const { formatMessage } = useIntl();
	const { advancedQuoting } = useQuotePermissions();
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const addLineItems = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Quote,
		workObjectId: quote.id,
	});

	/** Resolves to false if the user has cancelled. */
	async function confirmAndAdd(selectedItems: PickedLineItem[]): Promise<unknown> {
		const isConfirmed = await confirmSignatureRemoval(formatMessage, hasQuoteSignature);
		return isConfirmed && addLineItems(selectedItems);
	}

	/** Returns undefined for a single item, whose form is opened instead. */
	function handleSelection(
		selected: PickedLineItem | PickedLineItem[],
	): Promise<unknown> | undefined {
		if (!isMultipleSelection(selected)) return undefined;
		return confirmAndAdd(selected);
	}

	// Keeps the returned function stable, since a new one would render up to a thousand line items again.
	const latestRef = useLatest({
		quoteId: quote.id,
		hasQuoteSignature,
		handleSelection,
		advancedQuoting,
	});
	return useCallback(
		() =>
			open(LINE_ITEM_SELECTOR_ROUTE, {
				showImages: latestRef.current.advancedQuoting,
				// The signature may be removed while the list is open.
				handleSelection: (selected) => latestRef.current.handleSelection(selected),
				multiSelect: { addButtonText: formatMessage(messages.addToQuote) },
				postSelectRoute: QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE,
				postSelectRouteParams: {
					quoteId: latestRef.current.quoteId,
					hasSignature: (timeoutMs?: number) => latestRef.current.hasQuoteSignature(timeoutMs),
				},
			}),
		[formatMessage],
	);
}
