import { useMemo } from "react";
import { LineItemUpsertEnum } from "@/features/LineItem";
import { useIsAccountCreatedWithin30Days } from "@/hooks/useIsAccountCreatedWithin30Days";
import {
	type Attributes,
	CLICKED_ADD_LINE_ITEM,
	CLICKED_SELECT_CLIENT,
	type EventRecording,
	INTERACTED_WITH_CLIENT_MESSAGE,
	INTERACTED_WITH_OVERVIEW,
	recordEvent,
	SELECTED_CLIENT,
	SELECTED_LINE_ITEM,
} from "@/utils/analytics";

const sources = {
	title: "invoice_title",
	issued_date: "issued_date",
	payment_date: "payment_due",
} as const;

const record = (name: EventRecording["name"], attributes: Attributes) =>
	recordEvent({
		name,
		customAttributes: { work_object: "invoice_create", ...attributes },
		sendToAmplitude: true,
	});

/** Records the first steps in a new account. */
export function useAnalytics() {
	const isNew = useIsAccountCreatedWithin30Days();
	return useMemo(() => {
		const recordStep: typeof record = (name, attributes) => {
			if (isNew) record(name, attributes);
		};
		return {
			logClientSelectPress: () => recordStep(CLICKED_SELECT_CLIENT, { source: "client_picker" }),
			logClientSelected: (isNewClient: boolean) =>
				recordStep(SELECTED_CLIENT, { source: isNewClient ? "new_client" : "existing_client" }),
			logInteractWithOverview: (field: keyof typeof sources) =>
				recordStep(INTERACTED_WITH_OVERVIEW, { source: sources[field] }),
			logAddLineItemPress: () => recordStep(CLICKED_ADD_LINE_ITEM, { type: "line_item" }),
			logAddLineItem: (lineItemUpsertType: LineItemUpsertEnum) =>
				recordStep(SELECTED_LINE_ITEM, {
					source: lineItemUpsertType === LineItemUpsertEnum.Create ? "new_item" : "existing_item",
					type: "line_item",
				}),
			logInteractedWithClientMessage: () =>
				recordStep(INTERACTED_WITH_CLIENT_MESSAGE, { source: "client_message" }),
		};
	}, [isNew]);
}
