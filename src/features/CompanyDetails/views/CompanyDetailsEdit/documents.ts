import { gql } from "@apollo/client";
import type {
	AccountEditCompanyDetailsDocument,
	CompanyDetailsDocument,
} from "./documents.generated";

const FIELDS = gql`
	fragment CompanyDetailsFields on CompanyDetails {
		address
		city
		country
		email {
			raw
		}
		name
		phone
		postalCode
		province
		street1
		street2
		websiteUrl
	}
`;

export const COMPANY_DETAILS_QUERY: CompanyDetailsDocument = gql`
	query CompanyDetails {
		account {
			companyDetails {
				...CompanyDetailsFields
			}
			id
		}
	}
	${FIELDS}
`;

export const ACCOUNT_EDIT_COMPANY_DETAILS: AccountEditCompanyDetailsDocument = gql`
	mutation AccountEditCompanyDetails($input: AccountCompanyDetailsUpdateAttributes!) {
		data: accountEditCompanyDetails(input: $input) {
			account {
				companyDetails {
					...CompanyDetailsFields
				}
				id
				name
			}
			userErrors {
				message
				path
			}
		}
	}
	${FIELDS}
`;
