import { gql } from "@apollo/client";
import type { ReviewsContentDocument } from "./documents.generated";

export const QuoteIntroductionSectionFragment = gql`
	fragment QuoteIntroductionSection on QuoteLayoutSections {
		introductionSection {
			id
			title
			body
			image {
				id
				url
				contentType
				filename
				fileSize
			}
		}
	}
`;

export const QuoteImagesSectionFragment = gql`
	fragment QuoteImagesSection on QuoteLayoutSections {
		imagesSection {
			id
			images {
				nodes {
					fileAttachment {
						id
						url
						contentType
						filename
						fileSize
					}
				}
			}
		}
	}
`;

export const QuoteAttachmentsSectionFragment = gql`
	fragment QuoteAttachmentsSection on QuoteLayoutSections {
		attachmentsSection {
			id
			attachments {
				nodes {
					fileAttachment {
						id
						url
						contentType
						filename
						fileSize
					}
				}
			}
		}
	}
`;

export const REVIEW_CONTENT_FRAGMENT = gql`
	fragment ReviewContent on Review {
		id
		rating
		comment
		updatedAt
		reviewer {
			displayName
			isAnonymous
			profilePhotoUrl
		}
	}
`;

export const QuoteReviewsSectionFragment = gql`
	fragment QuoteReviewsSection on QuoteLayoutSections {
		reviewsSection {
			id
			reviews {
				...ReviewContent
			}
		}
	}
	${REVIEW_CONTENT_FRAGMENT}
`;

/** The sections that the client sees besides the line items. */
export const QuoteLayoutSectionsFragment = gql`
	fragment QuoteLayoutSections on Quote {
		id
		layoutSections {
			...QuoteIntroductionSection
			...QuoteAttachmentsSection
			...QuoteImagesSection
			...QuoteReviewsSection
		}
	}
	${QuoteIntroductionSectionFragment}
	${QuoteAttachmentsSectionFragment}
	${QuoteImagesSectionFragment}
	${QuoteReviewsSectionFragment}
`;

export const REVIEWS_CONTENT_QUERY: ReviewsContentDocument = gql`
	query ReviewsContent {
		reviews {
			reviews {
				nodes {
					...ReviewContent
				}
			}
		}
	}
	${REVIEW_CONTENT_FRAGMENT}
`;
