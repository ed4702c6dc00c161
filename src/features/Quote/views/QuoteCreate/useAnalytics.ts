import { useMemo } from "react";
import { LineItemUpsertEnum } from "@/features/LineItem";
import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import {
	type Attributes,
	CLICKED_ADD_LINE_ITEM,
	CLICKED_SELECT_CLIENT,
	type EventRecording,
	recordEvent,
	SELECTED_CLIENT,
	SELECTED_LINE_ITEM,
} from "@/utils/analytics";

interface AddedLineItem {
	lineItemUpsertType: LineItemUpsertEnum;
	optional: boolean;
	recommended: boolean;
	hasImage: boolean;
	multiAdd: boolean;
}

/** Records the first steps in a new account. */
export function useAnalytics() {
	const isNewAccount = useIsAccountCreatedWithin30Days();
	return useMemo(() => {
		const record = (name: EventRecording["name"], attributes: Attributes) => {
			if (!isNewAccount) return;
			const customAttributes = { work_object: "quote_create", ...attributes };
			recordEvent({ name, customAttributes, sendToAmplitude: true });
		};
		return {
			logClientSelectPress: (isFirst: boolean) => {
				if (isFirst) record(CLICKED_SELECT_CLIENT, { source: "client_picker" });
			},
			logClientSelected: (isNewClient: boolean) =>
				record(SELECTED_CLIENT, { source: isNewClient ? "new_client" : "existing_client" }),
			logAddLineItemPress: () => record(CLICKED_ADD_LINE_ITEM, { type: "line_item" }),
			logAddLineItem: (item: AddedLineItem) => {
				const isNewItem = item.lineItemUpsertType === LineItemUpsertEnum.Create;
				const choice = item.recommended ? "recommended" : "optional";
				record(SELECTED_LINE_ITEM, {
					source: isNewItem ? "new_item" : "existing_item",
					type: item.optional ? choice : "line_item",
					image: String(item.hasImage),
					adding_multiple: String(item.multiAdd),
				});
			},
		};
	}, [isNewAccount]);
}
