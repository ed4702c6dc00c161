import {
	isMultipleSelection,
	type PickedLineItem,
} from "../components/LineItemSelector/pickedLineItem";
import { lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { WorkObjectEnum } from "../utils/vocabulary";
import { useCreateLineItems } from "./useCreateLineItems";

interface WorkObject {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
}

/**
 * For the list of products that was opened from a saved work object. Several selected products are added at once. For
 * a single one it returns undefined, so that the line item's form opens. Rejects if they weren't added.
 */
export function useAddPickedLineItems(workObject: WorkObject) {
	const createLineItems = useCreateLineItems(workObject);
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!isMultipleSelection(selected)) return undefined;
		return createLineItems(selected.map(lineItemToLineItemAttribute));
	};
}
