import { gql } from "@apollo/client";
import type { ActiveJobFragment } from "./documents.generated";

export type ActiveJob = ActiveJobFragment;

const ACTIVE_JOB = gql`
	fragment ActiveJob on Job {
		id
		title
		jobNumber
		client {
			id
			name
		}
		property {
			id
			address {
				id
				street1
			}
		}
	}
`;

export const ACTIVE_JOBS_QUERY = gql`
	query ActiveJobs {
		jobs(filter: { status: active }, sort: { key: UPDATED_AT, direction: DESCENDING }) {
			nodes {
				...ActiveJob
			}
		}
	}
	${ACTIVE_JOB}
`;

export const ACTIVE_JOBS_SEARCH_QUERY = gql`
	query ActiveJobsSearch($searchTerm: String!) {
		jobs(
			filter: { status: active }
			sort: { key: UPDATED_AT, direction: DESCENDING }
			searchTerm: $searchTerm
		) {
			nodes {
				...ActiveJob
			}
		}
	}
	${ACTIVE_JOB}
`;
