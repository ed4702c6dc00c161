import { gql } from "@apollo/client";

import {
	ClientContactFragment,
	ClientPhonesFragment,
	ClientSectionsFragment,
	NoteFragment,
	PropertyAddressFragment,
} from "@/graphql/documents";
import type { ClientDocument, ClientQuery, ClientWorkDocument } from "./clientQuery.generated";

const ClientWorkFragments = gql`
	fragment WorkProperty on Property {
		id
		address {
			id
			street
		}
	}
	fragment ClientRequest on Request {
		id
		updatedAt
		requestStatus
		title
		requestProperty: property {
			...WorkProperty
		}
	}
	fragment ClientQuote on Quote {
		id
		updatedAt
		quoteStatus
		title
		quoteNumber
		quoteAmounts: amounts @include(if: $canViewPricing) {
			total
		}
		quoteProperty: property {
			...WorkProperty
		}
	}
	fragment ClientJob on Job {
		id
		updatedAt
		jobStatus
		title
		jobNumber
		total @include(if: $canViewPricing)
		jobProperty: property {
			...WorkProperty
		}
	}
	fragment ClientInvoice on Invoice {
		id
		updatedAt
		invoiceStatus
		subject
		invoiceNumber
		dueDate
		invoiceAmounts: amounts @include(if: $canViewPricing) {
			total
			invoiceBalance
		}
		properties {
			totalCount
			nodes {
				...WorkProperty
			}
		}
	}
	fragment ClientWork on Client {
		workObjects {
			nodes {
				__typename
				...ClientRequest
				...ClientQuote
				...ClientJob
				...ClientInvoice
			}
		}
		requests @include(if: $canViewRequests) {
			nodes {
				__typename
				...ClientRequest
			}
		}
		quotes @include(if: $canViewQuotes) {
			nodes {
				__typename
				...ClientQuote
			}
		}
		jobs @include(if: $canViewJobs) {
			nodes {
				__typename
				...ClientJob
			}
		}
		invoices @include(if: $canViewInvoices) {
			nodes {
				__typename
				...ClientInvoice
			}
		}
	}
`;

/** The client's data for all screens. The lists of work are included only on request. */
export const CLIENT_QUERY: ClientDocument = gql`
	query Client(
		$clientId: EncodedId!
		$queryWorkObjects: Boolean!
		$canViewClientNotes: Boolean!
		$canViewRequests: Boolean!
		$canViewQuotes: Boolean!
		$canViewJobs: Boolean!
		$canViewInvoices: Boolean!
		$canViewPricing: Boolean!
		$canViewSourceAttribution: Boolean!
	) {
		client(id: $clientId) {
			id
			secondaryName
			isLead
			...ClientSections
			balance @include(if: $canViewPricing)
			phones {
				...ClientPhones
			}
			emails {
				id
				description
				address
				primary
			}
			properties {
				...PropertyAddress
				taxRate {
					id
					name
					label
					tax
				}
				customFields {
					...CustomField
				}
			}
			# Two are enough to know whether there is a choice.
			clientProperties(first: 2) {
				nodes {
					...PropertyAddress
					client {
						id
					}
				}
			}
			contacts {
				totalCount
				nodes {
					...ClientContact
				}
			}
			notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10)
				@include(if: $canViewClientNotes) {
				nodes {
					...Note
				}
				totalCount
			}
			...ClientWork @include(if: $queryWorkObjects)
		}
	}
	${PropertyAddressFragment}
	${ClientSectionsFragment}
	${ClientPhonesFragment}
	${ClientContactFragment}
	${NoteFragment}
	${ClientWorkFragments}
`;

/** Only the lists of work, for screens that already have the client. */
export const CLIENT_WORK_QUERY: ClientWorkDocument = gql`
	query ClientWork(
		$clientId: EncodedId!
		$canViewRequests: Boolean!
		$canViewQuotes: Boolean!
		$canViewJobs: Boolean!
		$canViewInvoices: Boolean!
		$canViewPricing: Boolean!
	) {
		client(id: $clientId) {
			id
			...ClientWork
		}
	}
	${ClientWorkFragments}
`;

export type ClientRecord = NonNullable<ClientQuery["client"]>;
export type ClientProperty = ClientRecord["properties"][number];
