import { useIntl } from "react-intl";
import { type PickedLineItem, useAddPickedLineItems, WorkObjectEnum } from "@/features/LineItem";
import { removalAlert } from "@/utils/removalAlert";
import { type Quote, useHasQuoteSignature } from "../../../../hooks";

/** Handles a choice in the list of products. Asks before several are added to a signed quote. */
export function useAddLineItems(quote: Quote) {
	const { formatMessage } = useIntl();
	const isSigned = useHasQuoteSignature(quote);
	const addLineItems = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Quote,
		workObjectId: quote.id,
	});
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return removalAlert(formatMessage, isSigned, false).then(
			(isWanted) => isWanted && addLineItems(selected),
		);
	};
}
