import type { Context } from "../../core/types";

/** The address of the page on which clients see their invoice or quote. Its records are those of this business. */
export const portalUrl = (
	kind: "quotes" | "invoices" | "documents",
	recordId: string,
	{ headers, business }: Context,
): string =>
	`http://${headers.host}/portal/+${encodeURIComponent(business.key)}/${kind}/${encodeURIComponent(recordId)}`;
