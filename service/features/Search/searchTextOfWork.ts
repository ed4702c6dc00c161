import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";

/** What a request, a quote, a job or an invoice is found by: client, title, number, properties and custom fields. */
export function searchTextOfWork(record: Row, { db }: { db: Records }): string {
	const client = db.get(record.clientId);
	const properties = [record.propertyId, record.propertyIds].flat().map(db.get);
	return [
		client && clientNameOf(client),
		record.title ?? record.subject,
		// Requests have no number.
		`#${record.jobNumber ?? record.quoteNumber ?? record.invoiceNumber ?? ""}`,
		...properties.flatMap((property) => [property?.name, property?.address.street]),
		...(record.customFields ?? []).map(({ valueText }: Row) => valueText),
	].join(" ");
}
