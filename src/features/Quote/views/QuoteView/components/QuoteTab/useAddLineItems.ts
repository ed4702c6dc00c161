import { useIntl } from "react-intl";
import { type PickedLineItem, useAddPickedLineItems, WorkObjectEnum } from "@/features/LineItem";
import { removalAlert } from "@/utils/removalAlert";
import type { Quote } from "../../../../hooks";

/** Handles a choice in the list of products. Asks before several are added to a signed quote. */
export function useAddLineItems({ id, signature }: Quote) {
	const { formatMessage } = useIntl();
	const addLineItems = useAddPickedLineItems({
		workObjectType: WorkObjectEnum.Quote,
		workObjectId: id,
	});
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return removalAlert(formatMessage, Boolean(signature), false).then((isWanted) =>
			isWanted ? addLineItems(selected) : undefined,
		);
	};
}
