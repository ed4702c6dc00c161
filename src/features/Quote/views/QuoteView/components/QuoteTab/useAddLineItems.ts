import { useIntl } from "react-intl";
import { type PickedLineItem, useAddPickedLineItems, WorkObjectEnum } from "@/features/LineItem";
import { confirmSignatureRemoval } from "@/utils/removalAlert";
import { type Quote, useHasQuoteSignature } from "../../../../hooks";

/** Handles a choice in the list of products. Asks before several are added to a signed quote. */
export function useAddLineItems(quote: Quote) {
	const { formatMessage } = useIntl();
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
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return confirmAndAdd(selected);
	};
}
