import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";

/** What a request, a quote, a job or an invoice is found by: client, title, number, properties and custom fields. */
export function searchTextOfWork(work: Row, { db }: { db: Records }): string {
	const client = db.get(work.clientId);
	const properties = [work.propertyId, work.propertyIds].flat().map(db.get);
	return [
		client && clientNameOf(client),
		work.title ?? work.subject,
		// Requests have no number.
		`#${work.jobNumber ?? work.quoteNumber ?? work.invoiceNumber ?? ""}`,
		...properties.flatMap((property) => [property?.name, property?.address.street]),
		...(work.customFields ?? []).map(({ valueText }: Row) => valueText),
	].join(" ");
}
