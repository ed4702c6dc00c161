import { gql } from "@apollo/client";
import { CTA_FRAGMENT } from "@/hooks/useCallToAction";
import type { AppReviewCtaLookupDocument } from "./documents.generated";

export const APP_REVIEW_CTA_LOOKUP_QUERY: AppReviewCtaLookupDocument = gql`
	query AppReviewCtaLookup {
		callToAction(id: "mobile_app_review_prompt") {
			...ctaComponentData
		}
	}
	${CTA_FRAGMENT}
`;

export const APP_REVIEW_CTA_SHOWN_MUTATION = gql`
	mutation AppReviewCtaShown {
		ctaShown(id: "mobile_app_review_prompt") {
			callToAction {
				id
			}
		}
	}
`;

export const APP_REVIEW_LOVED_IT_CTA_SHOWN_MUTATION = gql`
	mutation AppReviewLovedItCtaShown {
		ctaShown(id: "mobile_app_review_prompt_loved_it") {
			callToAction {
				id
			}
		}
	}
`;
