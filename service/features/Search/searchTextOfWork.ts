import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";

/** What a request, a quote, a job or an invoice is found by: client, title, number, places and own fields. */
export function searchTextOfWork(work: Row, { db }: { db: Records }): string {
	const client = db.get(work.clientId);
	const places = [work.propertyId, work.propertyIds].flat().map(db.get);
	return [
		client && clientNameOf(client),
		work.title ?? work.subject,
		// Requests have no number.
		`#${work.jobNumber ?? work.quoteNumber ?? work.invoiceNumber ?? ""}`,
		...places.flatMap((place) => [place?.name, place?.address.street]),
		...(work.customFields ?? []).map(({ valueText }: Row) => valueText),
	].join(" ");
}
