import { gql } from "@apollo/client";
import {
	CustomFieldFragment,
	FINANCED_FRAGMENT,
	InvoiceBillingAddressFragment,
	InvoiceLineItemsFragment,
	InvoicePaymentFragment,
	LinkedJobFragment,
	LinkedQuoteFragment,
	LinkedRequestFragment,
	NoteFragment,
	TaxDetailsFragment,
} from "@/graphql/documents";
import type { InvoiceDocument, InvoiceRemoveTaxRateDocument } from "./documents.generated";

export const InvoiceAmountsFragment = gql`
	fragment InvoiceAmounts on InvoiceAmounts {
		subtotal
		discountAmount
		legacyDiscountAmount
		total
		invoiceBalance
	}
`;

/** Operations that use it must declare `canViewInvoiceNotes`, `canViewJobs` and `canViewPricing`. */
export const InvoiceFragment = gql`
	fragment Invoice on Invoice {
		id
		invoiceNumber
		invoiceStatus
		createdAt
		subject
		issuedDate
		dueDate
		invoiceNet
		message
		contractDisclaimer
		allowReviewRequest
		nextDateToSendReviewSms
		taxCalculationMethod
		client {
			id
			name
			secondaryName
			isCompany
			phones {
				id
				description
				smsAllowed
				primary
				normalizedPhoneNumber
				friendly
			}
		}
		billingAddress {
			...InvoiceBillingAddress
		}
		properties {
			nodes {
				id
				name
				address {
					id
					street
					city
					province
					postalCode
				}
			}
		}
		customFields {
			...CustomField
		}
		salesperson {
			id
			name {
				full
			}
		}
		paymentSettings {
			allowPortelloAchPayments
			allowPortelloCreditCardPayments
			allowPartialPayments
		}
		...InvoiceLineItems
		clientViewOptions {
			showLineItemTotalCosts
			showLineItemUnitCosts
			showLineItemQty
			showTotals
		}
		scheduledInvoice {
			id
			ratio
			description
			isDeposit
			amount @include(if: $canViewPricing)
			progressInvoicingSchedule {
				id
				mode
				totalAmount @include(if: $canViewPricing)
			}
		}
		jobs @include(if: $canViewJobs) {
			nodes {
				...LinkedJob
				request {
					...LinkedRequest
				}
				quote {
					...LinkedQuote
				}
			}
		}
		notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10)
			@include(if: $canViewInvoiceNotes) {
			nodes {
				...Note
			}
			totalCount
		}
		... on Invoice @include(if: $canViewPricing) {
			amounts {
				...InvoiceAmounts
			}
			discount {
				rate
				type
			}
			taxDetails {
				...SharedTaxDetails
			}
			paymentRecords {
				nodes {
					...InvoicePayment
				}
			}
			consumerFinancing {
				...FinancedFragment
			}
		}
	}
	${InvoiceAmountsFragment}
	${InvoiceLineItemsFragment}
	${InvoicePaymentFragment}
	${CustomFieldFragment}
	${InvoiceBillingAddressFragment}
	${LinkedJobFragment}
	${LinkedRequestFragment}
	${LinkedQuoteFragment}
	${NoteFragment}
	${TaxDetailsFragment}
	${FINANCED_FRAGMENT}
`;

export const INVOICE_QUERY: InvoiceDocument = gql`
	query Invoice(
		$invoiceId: EncodedId!
		$canViewInvoiceNotes: Boolean!
		$canViewJobs: Boolean!
		$canViewPricing: Boolean!
	) {
		invoice(id: $invoiceId) {
			...Invoice
		}
	}
	${InvoiceFragment}
`;

export const INVOICE_REMOVE_TAX_RATE: InvoiceRemoveTaxRateDocument = gql`
	mutation InvoiceRemoveTaxRate($invoiceId: EncodedId!, $taxRateId: EncodedId!) {
		data: invoiceRemoveTaxRate(invoiceId: $invoiceId, taxRateId: $taxRateId) {
			userErrors {
				path
				message
			}
		}
	}
`;
