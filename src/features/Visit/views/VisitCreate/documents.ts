import { gql } from "@apollo/client";
import type { JobDetailsDocument } from "./documents.generated";

/** All fields are cached once the job's screen has been open. */
export const JOB_DETAILS_QUERY: JobDetailsDocument = gql`
	query jobDetails($jobId: EncodedId!) {
		job(id: $jobId) {
			id
			instructions
			billingType
			defaultVisitTitle
			arrivalWindow {
				id
				centeredOnStartTime
				duration
			}
		}
	}
`;
