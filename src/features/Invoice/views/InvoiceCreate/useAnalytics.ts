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

const sourcesByField = {
	title: "invoice_title",
	issued_date: "issued_date",
	payment_date: "payment_due",
} as const;

const trackInvoiceCreate = (name: EventRecording["name"], attributes: Attributes) =>
	recordEvent({
		name,
		customAttributes: { work_object: "invoice_create", ...attributes },
		sendToAmplitude: true,
	});

/** Records the first steps in a new account. */
export function useAnalytics() {
	const isNewAccount = useIsAccountCreatedWithin30Days();
	return useMemo(() => {
		const trackFirstStep: typeof trackInvoiceCreate = (name, attributes) => {
			if (isNewAccount) trackInvoiceCreate(name, attributes);
		};
		return {
			logClientSelectPress: () =>
				trackFirstStep(CLICKED_SELECT_CLIENT, { source: "client_picker" }),
			logClientSelected: (isNewClient: boolean) =>
				trackFirstStep(SELECTED_CLIENT, { source: isNewClient ? "new_client" : "existing_client" }),
			logInteractWithOverview: (field: keyof typeof sourcesByField) =>
				trackFirstStep(INTERACTED_WITH_OVERVIEW, { source: sourcesByField[field] }),
			logAddLineItemPress: () => trackFirstStep(CLICKED_ADD_LINE_ITEM, { type: "line_item" }),
			logAddLineItem: (lineItemUpsertType: LineItemUpsertEnum) =>
				trackFirstStep(SELECTED_LINE_ITEM, {
					source: lineItemUpsertType === LineItemUpsertEnum.Create ? "new_item" : "existing_item",
					type: "line_item",
				}),
			logInteractedWithClientMessage: () =>
				trackFirstStep(INTERACTED_WITH_CLIENT_MESSAGE, { source: "client_message" }),
		};
	}, [isNewAccount]);
}
