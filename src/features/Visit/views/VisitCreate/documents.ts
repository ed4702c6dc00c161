import { gql, type TypedDocumentNode } from "@apollo/client";
import type { JobDetailsQuery, JobDetailsQueryVariables } from "./documents.generated";

/** All fields are cached once the job's screen has been open. */
export const JOB_DETAILS_QUERY: TypedDocumentNode<JobDetailsQuery, JobDetailsQueryVariables> = gql`
	query jobDetails($jobId: EncodedId!) {
		job(id: $jobId) {
			id
			instructions
			defaultVisitTitle
			arrivalWindow {
				id
				centeredOnStartTime
				duration
			}
		}
	}
`;
