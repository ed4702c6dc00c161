import { gql } from "@apollo/client";
import { CustomFieldDefaultsFragment } from "@/graphql/documents";
import type {
	InvoiceDefaultCustomFieldsDocument,
	JobDefaultCustomFieldsDocument,
	QuoteDefaultCustomFieldsDocument,
} from "./documents.generated";

export const INVOICE_CUSTOM_FIELD_QUERY: InvoiceDefaultCustomFieldsDocument = gql`
	query InvoiceDefaultCustomFields($clientId: EncodedId, $jobId: EncodedId) {
		defaults: invoiceDefaultCustomFieldValues(clientId: $clientId, jobId: $jobId) {
			nodes {
				...CustomFieldObjectDefaults
			}
		}
	}
	${CustomFieldDefaultsFragment}
`;

export const JOB_CUSTOM_FIELD_QUERY: JobDefaultCustomFieldsDocument = gql`
	query JobDefaultCustomFields($clientId: EncodedId, $propertyId: EncodedId, $quoteId: EncodedId) {
		defaults: jobDefaultCustomFieldValues(
			clientId: $clientId
			propertyId: $propertyId
			quoteId: $quoteId
		) {
			nodes {
				...CustomFieldObjectDefaults
			}
		}
	}
	${CustomFieldDefaultsFragment}
`;

export const QUOTE_CUSTOM_FIELD_QUERY: QuoteDefaultCustomFieldsDocument = gql`
	query QuoteDefaultCustomFields($clientId: EncodedId, $propertyId: EncodedId) {
		defaults: quoteDefaultCustomFieldValues(clientId: $clientId, propertyId: $propertyId) {
			nodes {
				...CustomFieldObjectDefaults
			}
		}
	}
	${CustomFieldDefaultsFragment}
`;
