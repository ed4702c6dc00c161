import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { dependencyOf, type FormDependency } from "@/components/Form";
import type { RequestTrigger } from "@/graphql/enums";
import { useAuthorize } from "@/providers/Authorization";
import type {
	ReviewsInitialMessageSettingsTriggerTypeDocument,
	ReviewsInitialMessageSettingsTriggerTypeQuery,
} from "./useShouldShowReviewRequest.generated";

export const REVIEWS_INITIAL_MESSAGE_SETTINGS_TRIGGER_TYPE_QUERY: ReviewsInitialMessageSettingsTriggerTypeDocument = gql`
	query ReviewsInitialMessageSettingsTriggerType {
		googleBusinessAccount {
			setupComplete
		}
		reviewsInitialMessageSettings {
			triggerType
		}
	}
`;

/** Whether the business asks its clients for a review at this point. */
export const isReviewRequested = (
	settings: ReviewsInitialMessageSettingsTriggerTypeQuery | undefined,
	trigger: RequestTrigger,
): boolean =>
	Boolean(
		settings?.googleBusinessAccount?.setupComplete &&
			settings.reviewsInitialMessageSettings?.triggerType === trigger,
	);

interface ReviewRequest {
	isEnabled: boolean;
	/** A form needs these, so that `isEnabled` has loaded before a save. */
	formDependencies: FormDependency[];
}

/** Whether clients are asked for a review after a job or an invoice. */
export function useReviewRequest(trigger: RequestTrigger): ReviewRequest {
	const { can } = useAuthorize();
	const canViewReviews = can("viewAutomatedReviews");
	const query = useQuery(REVIEWS_INITIAL_MESSAGE_SETTINGS_TRIGGER_TYPE_QUERY, {
		fetchPolicy: "cache-and-network",
		skip: !canViewReviews,
	});
	return {
		isEnabled: isReviewRequested(query.data, trigger),
		formDependencies: canViewReviews ? [dependencyOf("reviewRequest", query)] : [],
	};
}

export const useShouldShowReviewRequest = (trigger: RequestTrigger): boolean =>
	useReviewRequest(trigger).isEnabled;
