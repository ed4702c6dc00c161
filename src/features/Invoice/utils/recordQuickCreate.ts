import { INTERACTED_WITH_QUICK_CREATE, recordEvent } from "@/utils/analytics";

/** How far people get who make an invoice from a job. */
export const recordQuickCreate = (action: string): void =>
	recordEvent({
		name: INTERACTED_WITH_QUICK_CREATE,
		customAttributes: { work_object: "invoice_create", source: "invoice", action },
		sendToAmplitude: true,
	});
