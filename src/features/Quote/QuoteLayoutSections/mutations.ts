import { gql, type TypedDocumentNode } from "@apollo/client";
import { QuoteLayoutSectionsFragment } from "./documents";
import type {
	QuoteAttachmentsCreateMutationVariables,
	QuoteAttachmentsDeleteMutationVariables,
	QuoteAttachmentsEditMutationVariables,
	QuoteImagesCreateMutationVariables,
	QuoteImagesDeleteMutationVariables,
	QuoteImagesEditMutationVariables,
	QuoteIntroductionCreateMutationVariables,
	QuoteIntroductionDeleteMutationVariables,
	QuoteIntroductionEditMutationVariables,
	QuoteReviewsCreateMutationVariables,
	QuoteReviewsDeleteMutationVariables,
	QuoteReviewsEditMutationVariables,
} from "./mutations.generated";

type SectionMutation<Variables> = TypedDocumentNode<object, Variables>;

/**
 * Fetches the sections completely. Otherwise the cached quote would be incomplete and couldn't be opened offline, and
 * a reopened editor would start with old content. Editing removes the client's signature.
 */
const ChangedQuoteSectionsFragment = gql`
	fragment ChangedQuoteSections on Quote {
		id
		signature {
			id
		}
		...QuoteLayoutSections
	}
	${QuoteLayoutSectionsFragment}
`;

export const QUOTE_INTRODUCTION_CREATE: SectionMutation<QuoteIntroductionCreateMutationVariables> = gql`
	mutation QuoteIntroductionCreate($input: QuoteLayoutIntroductionSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteIntroductionCreate(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_INTRODUCTION_EDIT: SectionMutation<QuoteIntroductionEditMutationVariables> = gql`
	mutation QuoteIntroductionEdit($input: QuoteLayoutIntroductionSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteIntroductionEdit(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_INTRODUCTION_DELETE: SectionMutation<QuoteIntroductionDeleteMutationVariables> = gql`
	mutation QuoteIntroductionDelete($quoteId: EncodedId!) {
		data: quoteIntroductionDelete(quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_REVIEWS_CREATE: SectionMutation<QuoteReviewsCreateMutationVariables> = gql`
	mutation QuoteReviewsCreate($input: QuoteLayoutReviewsSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteCreateReviews(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_REVIEWS_EDIT: SectionMutation<QuoteReviewsEditMutationVariables> = gql`
	mutation QuoteReviewsEdit($input: QuoteLayoutReviewsSectionEditAttributes!, $quoteId: EncodedId!) {
		data: quoteEditReviews(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_REVIEWS_DELETE: SectionMutation<QuoteReviewsDeleteMutationVariables> = gql`
	mutation QuoteReviewsDelete($quoteId: EncodedId!) {
		data: quoteDeleteReviews(quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_IMAGES_CREATE: SectionMutation<QuoteImagesCreateMutationVariables> = gql`
	mutation QuoteImagesCreate($input: QuoteLayoutImagesSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteCreateImages(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_IMAGES_EDIT: SectionMutation<QuoteImagesEditMutationVariables> = gql`
	mutation QuoteImagesEdit($input: QuoteLayoutImagesSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteEditImages(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_IMAGES_DELETE: SectionMutation<QuoteImagesDeleteMutationVariables> = gql`
	mutation QuoteImagesDelete($quoteId: EncodedId!) {
		data: quoteDeleteImages(quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_ATTACHMENTS_CREATE: SectionMutation<QuoteAttachmentsCreateMutationVariables> = gql`
	mutation QuoteAttachmentsCreate($input: QuoteLayoutAttachmentsSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteCreateAttachments(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_ATTACHMENTS_EDIT: SectionMutation<QuoteAttachmentsEditMutationVariables> = gql`
	mutation QuoteAttachmentsEdit($input: QuoteLayoutAttachmentsSectionAttributes!, $quoteId: EncodedId!) {
		data: quoteEditAttachments(input: $input, quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;

export const QUOTE_ATTACHMENTS_DELETE: SectionMutation<QuoteAttachmentsDeleteMutationVariables> = gql`
	mutation QuoteAttachmentsDelete($quoteId: EncodedId!) {
		data: quoteDeleteAttachments(quoteId: $quoteId) {
			quote {
				...ChangedQuoteSections
			}
			userErrors {
				path
				message
			}
		}
	}
	${ChangedQuoteSectionsFragment}
`;
