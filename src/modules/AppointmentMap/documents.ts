import { gql } from "@apollo/client";
import type { CompanyDetailsCoordinatesDocument } from "./documents.generated";

export const COMPANY_DETAILS_COORDINATES_QUERY: CompanyDetailsCoordinatesDocument = gql`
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
