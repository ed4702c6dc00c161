import { gql } from "@apollo/client";
import type { AccountDocument, FeaturesByKeyDocument, LabsDocument } from "./query.generated";

export const ACCOUNT_QUERY: AccountDocument = gql`
	query account {
		account {
			...AccountQuery
		}
		accountUnsafe {
			...AccountUnsafe
		}
		user {
			...UserTimezone
		}
	}
	fragment AccountQuery on Account {
		accountOwner {
			id
			name {
				full
			}
		}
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
	fragment UserTimezone on User {
		id
		timezone
	}
`;

/** A separate query, since the service returns no data at all if these are missing, and the app can do without. */
export const LABS_QUERY: LabsDocument = gql`
	query Labs {
		briskoLabs {
			nodes {
				enabled
				name
			}
		}
	}
`;

/** The features that the app reads by key, fetched together so that no screen has to wait. Add new ones here. */
export const FEATURES_BY_KEY_QUERY: FeaturesByKeyDocument = gql`
	query FeaturesByKey {
		lead_attribution: feature(key: "lead_attribution") {
			enabled
			id
		}
		marketing_client_referrals: feature(key: "marketing_client_referrals") {
			enabled
			id
		}
	}
`;
