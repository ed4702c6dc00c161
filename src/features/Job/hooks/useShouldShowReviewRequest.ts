import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { RequestTrigger } from "@/graphql/enums";
import { useAuthorize } from "@/providers/Authorization";
import type {
	ReviewsInitialMessageSettingsTriggerTypeQuery,
	ReviewsInitialMessageSettingsTriggerTypeQueryVariables,
} from "./useShouldShowReviewRequest.generated";

export const REVIEWS_INITIAL_MESSAGE_SETTINGS_TRIGGER_TYPE_QUERY: TypedDocumentNode<
	ReviewsInitialMessageSettingsTriggerTypeQuery,
	ReviewsInitialMessageSettingsTriggerTypeQueryVariables
> = gql`
	query ReviewsInitialMessageSettingsTriggerType {
		googleBusinessAccount {
			setupComplete
		}
		reviewsInitialMessageSettings {
			triggerType
		}
	}
`;

/** Whether clients are asked for a review after a job, or after an invoice. */
export function useShouldShowReviewRequest(trigger: RequestTrigger): boolean {
	const { can } = useAuthorize();
	const { data } = useQuery(REVIEWS_INITIAL_MESSAGE_SETTINGS_TRIGGER_TYPE_QUERY, {
		fetchPolicy: "cache-and-network",
		skip: !can("viewAutomatedReviews"),
	});
	return Boolean(
		data?.googleBusinessAccount?.setupComplete &&
			data.reviewsInitialMessageSettings?.triggerType === trigger,
	);
}
