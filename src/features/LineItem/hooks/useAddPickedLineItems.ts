import { navigateBack } from "@/navigation/routes";
import type { PickedLineItem } from "../components/LineItemSelector";
import { lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { WorkObjectEnum } from "../utils/vocabulary";
import { useAddLines } from "./useAddLines";

interface WorkObject {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
}

/**
 * What the products' list does with a choice for a stored work object: several are added as they are, and a
 * single one is left to the line's form. It rejects when they weren't added, and the list then says why.
 */
export function useAddPickedLineItems(workObject: WorkObject) {
	const addLines = useAddLines(workObject);
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return addLines(selected.map(lineItemToLineItemAttribute)).then(navigateBack);
	};
}
