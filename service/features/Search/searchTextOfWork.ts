import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";
import { propertiesOf } from "../Property/propertiesOf";

/** What a request, a quote, a job or an invoice is found by: client, title, number, properties and custom fields. */
export function searchTextOfWork(record: Row, { db }: { db: Records }): string {
	const client = db.get(record.clientId);
	return [
		client && clientNameOf(client),
		record.title ?? record.subject,
		// Requests have no number.
		`#${record.jobNumber ?? record.quoteNumber ?? record.invoiceNumber ?? ""}`,
		...propertiesOf(record, db).flatMap(({ name, address }) => [name, address.street]),
		...(record.customFields ?? []).map(({ valueText }: Row) => valueText),
	].join(" ");
}
