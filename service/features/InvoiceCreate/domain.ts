import type { Domain } from "../../core/types";
import { createInvoiceFromForm } from "./createInvoiceFromForm";

export const filters: Domain["filters"] = {
	Invoice: { excludeOrigin: ({ origin }, excludedOrigin) => origin !== excludedOrigin },
};

export const query: Domain["query"] = {
	clientAutomatedReviewDetails: ({ clientId }, { db, now }) => ({
		sendRequestAvailable: db
			.where("Invoice", "clientId", clientId)
			.every(({ nextDateToSendReviewSms: date }) => !date || date <= now.toISOString()),
		allowReviewRequests: db.getOrThrow("Client", clientId).allowReviewRequests ?? true,
	}),
};

export const mutation: Domain["mutation"] = {
	invoiceCreate: ({ input }, context) => ({ invoice: createInvoiceFromForm(input, context) }),
};
