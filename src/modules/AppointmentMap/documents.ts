import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	CompanyDetailsCoordinatesQuery,
	CompanyDetailsCoordinatesQueryVariables,
} from "./documents.generated";

export const COMPANY_DETAILS_COORDINATES_QUERY: TypedDocumentNode<
	CompanyDetailsCoordinatesQuery,
	CompanyDetailsCoordinatesQueryVariables
> = gql`
	query CompanyDetailsCoordinates {
		account {
			id
			companyDetails {
				coordinates {
					latitude
					longitude
				}
				address
			}
		}
	}
`;
