import { gql } from "@apollo/client";
import type { CtaLookupDocument } from "./documents.generated";

export const CTA_FRAGMENT = gql`
	fragment ctaComponentData on CallToAction {
		id
		timesShown
		shouldShow
	}
`;

export const CTA_LOOKUP_QUERY: CtaLookupDocument = gql`
	query CtaLookup($id: String!) {
		callToAction(id: $id) {
			...ctaComponentData
		}
	}
	${CTA_FRAGMENT}
`;

export const CTA_SHOWN_MUTATION = gql`
	mutation CtaShown($id: String!) {
		ctaShown(id: $id) {
			callToAction {
				id
			}
		}
	}
`;

export const CTA_DISMISS_MUTATION = gql`
	mutation CtaDismiss($id: String!) {
		ctaDismiss(id: $id) {
			callToAction {
				id
			}
		}
	}
`;

export const CTA_CONVERT_MUTATION = gql`
	mutation CtaConvert($id: String!) {
		ctaConvert(id: $id) {
			callToAction {
				id
			}
		}
	}
`;
