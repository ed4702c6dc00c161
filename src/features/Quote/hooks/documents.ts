import { gql } from "@apollo/client";
import {
	ClientPhonesFragment,
	CustomFieldFragment,
	LineItemFragment,
	LineItemImageFragment,
	NoteFragment,
	QuoteWithLinesFragment,
} from "@/graphql/documents";
import { QuoteLayoutSectionsFragment } from "../QuoteLayoutSections/documents";
import type { QuoteDocument } from "./documents.generated";

/*
 * Objects without an id, such as the deposit, must be fetched with all their fields. The cache replaces them as a
 * whole, so a missing field would make the quote incomplete, and it couldn't be opened offline.
 */

const QuoteClientContactMethodsFragment = gql`
	fragment QuoteClientContactMethods on Quote {
		id
		client {
			id
			phones {
				...ClientPhones
			}
			emails {
				id
				description
				address
				primary
			}
		}
	}
	${ClientPhonesFragment}
`;

export const QuoteActionsFragment = gql`
	fragment QuoteActions on Quote {
		id
		quoteNumber
		quoteStatus
		previewUrl
		client {
			id
		}
		signature {
			id
		}
		... on Quote @include(if: $canViewPricing) {
			amounts {
				total
				outstandingDepositAmount
			}
			deposit {
				rate
				type
			}
		}
	}
`;

export const QuoteSubHeaderFragment = gql`
	fragment QuoteSubHeader on Quote {
		id
		quoteStatus
		createdAt
		portelloViewedAt
		transitionedAt
	}
`;

export const QuoteHeaderFragment = gql`
	fragment QuoteHeader on Quote {
		id
		quoteNumber
		title
		client {
			id
			name
			isCompany
		}
		property {
			id
		}
		...QuoteActions
		...QuoteSubHeader
	}
	${QuoteActionsFragment}
	${QuoteSubHeaderFragment}
`;

export const QuoteClientMessageCardFragment = gql`
	fragment QuoteClientMessageCard on Quote {
		id
		message
	}
`;

export const QuoteDetailsCardFragment = gql`
	fragment QuoteDetailsCard on Quote {
		id
		title
		customFields {
			...CustomField
		}
	}
	${CustomFieldFragment}
`;

/** Only fetched for users who may see prices. */
export const QuoteDepositFragment = gql`
	fragment QuoteDeposit on Quote {
		id
		amounts {
			depositAmount
			outstandingDepositAmount
		}
		deposit {
			rate
			type
		}
		depositRecords {
			nodes {
				id
				adjustmentType
				amount
				entryDate
				briskoPaymentTransactionStatus
				refunds {
					nodes {
						id
						amount
					}
				}
			}
		}
	}
`;

export const RequestedChangesFragment = gql`
	fragment RequestedChanges on QuoteComment {
		id
		comment
		createdAt
	}
`;

export const RequestedChangesCardFragment = gql`
	fragment RequestedChangesCard on Quote {
		id
		quoteStatus
		requestedChanges(sort: { key: CREATED_AT, direction: DESCENDING }) {
			nodes {
				...RequestedChanges
			}
		}
	}
	${RequestedChangesFragment}
`;

export const QuoteTabFragment = gql`
	fragment QuoteTab on Quote {
		id
		contractDisclaimer
		salesperson {
			id
			name {
				full
			}
		}
		choiceSets {
			nodes {
				id
				selectedOption {
					...LineItem
					image {
						...LineItemImage
					}
				}
			}
		}
		clientViewOptions {
			showLineItemTotalCosts
			showLineItemUnitCosts
			showLineItemQty
			showTotals
		}
		...QuoteClientMessageCard
		...QuoteDetailsCard
		...RequestedChangesCard
		...QuoteLayoutSections
		...QuoteWithLines
		... on Quote @include(if: $canViewPricing) {
			paymentSettings {
				allowPortelloAchPayments
				allowPortelloCreditCardPayments
				mandatoryPaymentMethodOnFile
			}
			...QuoteDeposit
		}
	}
	${LineItemFragment}
	${LineItemImageFragment}
	${QuoteClientMessageCardFragment}
	${QuoteDetailsCardFragment}
	${RequestedChangesCardFragment}
	${QuoteLayoutSectionsFragment}
	${QuoteWithLinesFragment}
	${QuoteDepositFragment}
`;

export const QuoteViewFragment = gql`
	fragment QuoteView on Quote {
		id
		...QuoteClientContactMethods
		...QuoteHeader
		...QuoteTab
		notes(sort: { key: CREATED_AT, direction: DESCENDING }, first: 10)
			@include(if: $canViewQuoteNotes) {
			nodes {
				...Note
			}
			totalCount
		}
	}
	${QuoteClientContactMethodsFragment}
	${QuoteHeaderFragment}
	${QuoteTabFragment}
	${NoteFragment}
`;

export const QUOTE_QUERY: QuoteDocument = gql`
	query Quote(
		$quoteId: EncodedId!
		$canViewQuoteNotes: Boolean!
		$canViewPricing: Boolean!
		$canViewRequests: Boolean!
		$canViewJobs: Boolean!
		$approvedLineItems: Boolean = false
	) {
		quote(id: $quoteId) {
			...QuoteView
		}
	}
	${QuoteViewFragment}
`;
