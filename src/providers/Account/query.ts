import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AccountQuery, AccountQueryVariables } from "./query.generated";

export const ACCOUNT_QUERY: TypedDocumentNode<AccountQuery, AccountQueryVariables> = gql`
	query account {
		account {
			...AccountQuery
		}
		accountUnsafe {
			...AccountUnsafe
		}
		briskoLabs {
			...BriskoLabs
		}
		user {
			...UserTimezone
		}
	}
	fragment AccountQuery on Account {
		companyDetails {
			coordinates {
				latitude
				longitude
			}
		}
		createdAt
		features {
			available
			enabled
			name
		}
		id
		industry
		name
		settings {
			calendar {
				calendarFirstDay
			}
			invoicing {
				defaultInvoiceNet
				defaultInvoiceSubject
				defaultInvoiceContract
			}
			localization {
				currencySymbol
				dateFormat
				timeFormat
			}
			quoting {
				contractDisclaimer
			}
		}
		taxRates {
			default
			description
			id
			label
			name
			qboTaxType
			tax
		}
		tester
	}
	fragment AccountUnsafe on AccountUnsafe {
		canToggleBriskoPayments
		country
		enabledAchPayments
		id
	}
	fragment BriskoLabs on BriskoLabConnection {
		nodes {
			enabled
			name
		}
	}
	fragment UserTimezone on User {
		id
		timezone
	}
`;
