import { gql, type TypedDocumentNode } from "@apollo/client";
import type { CompanyDetailsCoordinatesQuery } from "./documents.generated";

export const COMPANY_DETAILS_COORDINATES_QUERY: TypedDocumentNode<CompanyDetailsCoordinatesQuery> = gql`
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
