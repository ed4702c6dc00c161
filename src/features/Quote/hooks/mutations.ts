import { gql } from "@apollo/client";
import {
	CustomFieldFragment,
	QuotePaymentScheduleFragment,
	QuoteStateFragment,
	TaxDetailsFragment,
} from "@/graphql/documents";
import type {
	InvoiceCreateFromQuoteDocument,
	QuoteApproveDocument,
	QuoteArchiveDocument,
	QuoteDeleteDocument,
	QuoteEditDocument,
	QuoteEditPaymentSettingsDocument,
	QuoteRemoveTaxRateDocument,
} from "./mutations.generated";

export const QUOTE_APPROVE: QuoteApproveDocument = gql`
	mutation QuoteApprove(
		$quoteId: EncodedId!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
	) {
		quoteApprove(quoteId: $quoteId) {
			quote {
				...QuoteState
			}
			userErrors {
				path
				message
			}
		}
	}
	${QuoteStateFragment}
`;

export const QUOTE_ARCHIVE: QuoteArchiveDocument = gql`
	mutation QuoteArchive(
		$quoteId: EncodedId!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
	) {
		quoteArchive(quoteId: $quoteId) {
			quote {
				...QuoteState
			}
			userErrors {
				path
				message
			}
		}
	}
	${QuoteStateFragment}
`;

export const QUOTE_DELETE: QuoteDeleteDocument = gql`
	mutation QuoteDelete($quoteId: EncodedId!) {
		data: quoteDelete(quoteId: $quoteId) {
			deletedQuote {
				__typename
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const QUOTE_EDIT: QuoteEditDocument = gql`
	mutation QuoteEdit(
		$quoteId: EncodedId!
		$attributes: QuoteEditAttributes!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
	) {
		data: quoteEdit(quoteId: $quoteId, attributes: $attributes) {
			quote {
				...QuoteState
				title
				message
				contractDisclaimer
				salesperson {
					id
					name {
						full
					}
				}
				customFields {
					...CustomField
				}
			}
			userErrors {
				path
				message
			}
		}
	}
	${QuoteStateFragment}
	${CustomFieldFragment}
`;

export const QUOTE_REMOVE_TAX_RATE: QuoteRemoveTaxRateDocument = gql`
	mutation QuoteRemoveTaxRate($quoteId: EncodedId!, $taxRateId: EncodedId!) {
		data: quoteRemoveTaxRate(quoteId: $quoteId, taxRateId: $taxRateId) {
			quote {
				id
				signature {
					id
				}
				taxDetails {
					...SharedTaxDetails
				}
				amounts {
					taxAmount
					total
					depositAmount
					outstandingDepositAmount
				}
				...QuotePaymentSchedule
			}
			userErrors {
				path
				message
			}
		}
	}
	${TaxDetailsFragment}
	${QuotePaymentScheduleFragment}
`;

export const QUOTE_EDIT_PAYMENT_SETTINGS: QuoteEditPaymentSettingsDocument = gql`
	mutation QuoteEditPaymentSettings(
		$allowPortelloAchPayments: Boolean
		$allowPortelloCreditCardPayments: Boolean
		$quoteId: EncodedId!
		$mandatoryPaymentMethodOnFile: Boolean
	) {
		data: quoteEdit(
			attributes: {
				allowPortelloAchPayments: $allowPortelloAchPayments
				allowPortelloCreditCardPayments: $allowPortelloCreditCardPayments
				mandatoryPaymentMethodOnFile: $mandatoryPaymentMethodOnFile
			}
			quoteId: $quoteId
		) {
			quote {
				id
				signature {
					id
				}
				paymentSettings {
					allowPortelloAchPayments
					allowPortelloCreditCardPayments
					mandatoryPaymentMethodOnFile
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const QUOTE_GENERATE_INVOICE: InvoiceCreateFromQuoteDocument = gql`
	mutation InvoiceCreateFromQuote($input: InvoiceCreateFromQuoteInput!) {
		data: invoiceCreateFromQuote(input: $input) {
			invoice {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;
