import { gql, type TypedDocumentNode } from "@apollo/client";
import type { JobsCountQuery, JobsCountQueryVariables } from "./jobsCount.generated";

export const JOBS_COUNT_QUERY: TypedDocumentNode<JobsCountQuery, JobsCountQueryVariables> = gql`
	query jobsCount {
		jobs {
			totalCount
		}
	}
`;
