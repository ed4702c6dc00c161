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

/** Whether clients are asked for a review after a job or an invoice. Forms use `questions` to load it before a save. */
export function useReviewRequest(trigger: RequestTrigger): {
	isEnabled: boolean;
	formDependencies: FormDependency[];
} {
	const canView = useAuthorize().can("viewAutomatedReviews");
	const query = useQuery(REVIEWS_INITIAL_MESSAGE_SETTINGS_TRIGGER_TYPE_QUERY, {
		fetchPolicy: "cache-and-network",
		skip: !canView,
	});
	return {
		isEnabled: isReviewRequested(query.data, trigger),
		formDependencies: canView ? [dependencyOf("reviewRequest", query)] : [],
	};
}

export const useShouldShowReviewRequest = (trigger: RequestTrigger): boolean =>
	useReviewRequest(trigger).isEnabled;
