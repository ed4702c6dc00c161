import { useWatch } from "react-hook-form";
import {
	INVOICE_CUSTOM_FIELD_QUERY,
	JOB_CUSTOM_FIELD_QUERY,
	QUOTE_CUSTOM_FIELD_QUERY,
} from "./documents";
import { QuoteCreateFieldPaths } from "./quoteCreateFields";
import { useCustomFieldsQuery } from "./useCustomFieldsQuery";

interface SelectedRecord {
	id?: string;
}
interface SelectedClient extends SelectedRecord {
	clientProperties?: { nodes: readonly SelectedRecord[] } | null;
}

/** Inside the form of a new invoice: proposes its custom fields for the chosen client and job. */
export function useInvoiceCustomFieldsDefaultValues(): void {
	const client: SelectedRecord | null | undefined = useWatch({ name: "selectedClient" });
	const jobId: string | undefined = useWatch({ name: "jobId" });
	useCustomFieldsQuery(
		INVOICE_CUSTOM_FIELD_QUERY,
		client?.id ? { clientId: client.id, jobId } : undefined,
	);
}

/** Inside the form of a new job: proposes its custom fields once client and property are chosen. */
export function useJobCustomFieldsDefaultValues(): void {
	const client: SelectedRecord | null | undefined = useWatch({ name: "selectedClient" });
	const property: SelectedRecord | null | undefined = useWatch({ name: "selectedProperty" });
	const quoteId: string | undefined = useWatch({ name: "quoteId" });
	useCustomFieldsQuery(
		JOB_CUSTOM_FIELD_QUERY,
		client?.id && property?.id
			? { clientId: client.id, propertyId: property.id, quoteId }
			: undefined,
	);
}

/** Inside the form of a new quote: proposes its custom fields for the client and their only or chosen property. */
export function useQuoteCustomFieldsDefaultValues(): void {
	const client: SelectedClient | null | undefined = useWatch({
		name: QuoteCreateFieldPaths.Client,
	});
	const property: SelectedRecord | null | undefined = useWatch({
		name: QuoteCreateFieldPaths.Property,
	});
	const properties = client?.clientProperties?.nodes ?? [];
	const propertyId = property?.id ?? (properties.length === 1 ? properties[0]?.id : undefined);
	useCustomFieldsQuery(
		QUOTE_CUSTOM_FIELD_QUERY,
		client?.id ? { clientId: client.id, propertyId } : undefined,
	);
}
