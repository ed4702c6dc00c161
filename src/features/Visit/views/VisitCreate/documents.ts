import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	JobDetailsQuery,
	JobDetailsQueryVariables,
	VisitsOfJobToCompareQuery,
	VisitsOfJobToCompareQueryVariables,
} from "./documents.generated";

/** All of it is on the phone once the job's screen has been open. */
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

/** What tells one visit of a job from another. */
export const VISITS_TO_COMPARE: TypedDocumentNode<
	VisitsOfJobToCompareQuery,
	VisitsOfJobToCompareQueryVariables
> = gql`
	query VisitsOfJobToCompare($jobId: EncodedId!, $cursor: String) {
		job(id: $jobId) {
			id
			visits(first: 100, after: $cursor) {
				nodes {
					id
					title
					isDefaultTitle
					startAt
					allDay
					assignedUsers {
						nodes {
							id
						}
					}
				}
				pageInfo {
					hasNextPage
					endCursor
				}
			}
		}
	}
`;
