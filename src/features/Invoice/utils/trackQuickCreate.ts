import { INTERACTED_WITH_QUICK_CREATE, recordEvent } from "@/utils/analytics";

/** Records in analytics how far users get when they create an invoice from a job. */
export const trackQuickCreate = (action: string): void =>
	recordEvent({
		name: INTERACTED_WITH_QUICK_CREATE,
		customAttributes: { work_object: "invoice_create", source: "invoice", action },
		sendToAmplitude: true,
	});
