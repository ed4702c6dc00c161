import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AccountEditCompanyDetailsMutation,
	AccountEditCompanyDetailsMutationVariables,
	CompanyDetailsQuery,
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

export const COMPANY_DETAILS_QUERY: TypedDocumentNode<CompanyDetailsQuery> = gql`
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

export const ACCOUNT_EDIT_COMPANY_DETAILS: TypedDocumentNode<
	AccountEditCompanyDetailsMutation,
	AccountEditCompanyDetailsMutationVariables
> = gql`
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
