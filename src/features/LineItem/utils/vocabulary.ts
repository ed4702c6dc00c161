/** The types of work objects that have line items. */
export const WorkObjectEnum = {
	Job: "job",
	Quote: "quote",
	Invoice: "invoice",
	Visit: "visit",
	Request: "request",
} as const;
export type WorkObjectEnum = (typeof WorkObjectEnum)[keyof typeof WorkObjectEnum];

/** What the line-item form is opened for. */
export const LineItemUpsertEnum = {
	/** Typed by the user, who may also save it as a product or service. */
	Create: "create",
	/** Taken from the products and services. */
	Add: "add",
	Edit: "edit",
} as const;
export type LineItemUpsertEnum = (typeof LineItemUpsertEnum)[keyof typeof LineItemUpsertEnum];

const idParamNames: Partial<Record<WorkObjectEnum, string>> = {
	job: "jobId",
	quote: "quoteId",
	invoice: "invoiceId",
	visit: "visitId",
};

/** The route parameters that identify a work object. */
export function navigationParams(workObjectType: WorkObjectEnum, id: string) {
	const name = idParamNames[workObjectType];
	return name ? { [name]: id } : undefined;
}
