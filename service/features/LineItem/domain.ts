import { UserError } from "../../core/errors";
import type { Domain, Fields, TypeField } from "../../core/types";
import { costOf } from "./money";

const priced: Record<string, TypeField> = { cost: costOf, totalPrice: costOf };

export const fields: Domain["fields"] = {
	RequestLineItem: priced,
	QuoteLineItem: priced,
	JobLineItem: priced,
	InvoiceLineItem: priced,
};

const check = ({ name }: Fields) => {
	if (name !== undefined && !name?.trim()) throw new UserError("name", "Name can't be blank");
};

export const mutation: Domain["mutation"] = {
	jobCreateLineItems: ({ jobId, input }, { db }) => {
		const job = db.need("Job", jobId);
		input.lineItems.forEach(check);
		const createdLineItems = input.lineItems.map((item: Fields) =>
			db.create("JobLineItem", { category: "SERVICE", taxable: false, ...item, jobId }),
		);
		return { createdLineItems, job };
	},
	jobEditLineItems: ({ jobId, input }, { db }) => {
		const job = db.need("Job", jobId);
		input.lineItems.forEach(check);
		const modifiedLineItems = input.lineItems.map(({ lineItemId, ...changes }: Fields) =>
			db.update(db.need("JobLineItem", lineItemId), changes),
		);
		return { modifiedLineItems, job };
	},
};
