import type { PickedLineItem } from "../components/LineItemSelector";
import { lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { WorkObjectEnum } from "../utils/vocabulary";
import { useAddLines } from "./useAddLines";

interface WorkObject {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
}

/**
 * What the product list does with a choice for a stored work object: several are added as they are, a single one
 * opens the line's form. Rejects if they weren't added; the list then shows why.
 */
export function useAddPickedLineItems(workObject: WorkObject) {
	const addLines = useAddLines(workObject);
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return addLines(selected.map(lineItemToLineItemAttribute));
	};
}
