import { type ApolloCache, gql, type Reference } from "@apollo/client";
import { VISIT_FORM_SUBMISSION } from "../documents/forms";
import type { SubmissionDetailsFragment } from "../documents/forms.generated";
import type { SubmissionTimeFragment } from "./updateCacheAfterFormSave.generated";

const SUBMISSION_TIME = gql`
	fragment SubmissionTime on Submission {
		updatedAt
	}
`;

/** Adds a saved form to its visit and updates its own query, unless the cache holds a newer version. */
export function updateCacheAfterFormSave(
	cache: ApolloCache,
	visitId: string,
	submission: SubmissionDetailsFragment,
): void {
	const cachedSubmission = cache.readFragment<SubmissionTimeFragment>({
		id: cache.identify({ __typename: "Submission", id: submission.id }),
		fragment: SUBMISSION_TIME,
	});
	if (cachedSubmission && Date.parse(cachedSubmission.updatedAt) > Date.parse(submission.updatedAt))
		return;
	cache.batch({
		update() {
			cache.writeQuery({
				query: VISIT_FORM_SUBMISSION,
				variables: { visitId, formId: submission.formId },
				data: { visitFormSubmission: submission },
			});
			cache.modify<{ jobFormSubmissions: { nodes: readonly Reference[] } }>({
				id: cache.identify({ __typename: "Visit", id: visitId }),
				fields: {
					jobFormSubmissions(list, { toReference, readField }) {
						const reference = toReference({ __typename: "Submission", id: submission.id });
						const { nodes } = list as { nodes: readonly Reference[] };
						if (!reference || nodes.some((one) => readField("id", one) === submission.id))
							return list;
						return { ...list, nodes: [...nodes, reference] } as never;
					},
				},
			});
		},
	});
}
