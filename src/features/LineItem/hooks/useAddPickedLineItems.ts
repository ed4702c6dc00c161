import type { PickedLineItem } from "../components/LineItemSelector";
import { lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { WorkObjectEnum } from "../utils/vocabulary";
import { useAddLines } from "./useAddLines";

interface WorkObject {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
}

/**
 * For the list of products that was opened from a saved work object. Several selected products are added at once. For
 * a single one it returns undefined, so that the line item's form opens. Rejects if they weren't added.
 */
export function useAddPickedLineItems(workObject: WorkObject) {
	const addLines = useAddLines(workObject);
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return addLines(selected.map(lineItemToLineItemAttribute));
	};
}
