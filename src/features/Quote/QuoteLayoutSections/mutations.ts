import { gql, type TypedDocumentNode } from "@apollo/client";
import { QuoteLayoutSectionsFragment } from "./documents";
import type {
	QuoteAttachmentsCreateMutation,
	QuoteAttachmentsCreateMutationVariables,
	QuoteAttachmentsDeleteMutation,
	QuoteAttachmentsDeleteMutationVariables,
	QuoteAttachmentsEditMutation,
	QuoteAttachmentsEditMutationVariables,
	QuoteImagesCreateMutation,
	QuoteImagesCreateMutationVariables,
	QuoteImagesDeleteMutation,
	QuoteImagesDeleteMutationVariables,
	QuoteImagesEditMutation,
	QuoteImagesEditMutationVariables,
	QuoteIntroductionCreateMutation,
	QuoteIntroductionCreateMutationVariables,
	QuoteIntroductionDeleteMutation,
	QuoteIntroductionDeleteMutationVariables,
	QuoteIntroductionEditMutation,
	QuoteIntroductionEditMutationVariables,
	QuoteReviewsCreateMutation,
	QuoteReviewsCreateMutationVariables,
	QuoteReviewsDeleteMutation,
	QuoteReviewsDeleteMutationVariables,
	QuoteReviewsEditMutation,
	QuoteReviewsEditMutationVariables,
} from "./mutations.generated";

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

export const QUOTE_INTRODUCTION_CREATE: TypedDocumentNode<
	QuoteIntroductionCreateMutation,
	QuoteIntroductionCreateMutationVariables
> = gql`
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

export const QUOTE_INTRODUCTION_EDIT: TypedDocumentNode<
	QuoteIntroductionEditMutation,
	QuoteIntroductionEditMutationVariables
> = gql`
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

export const QUOTE_INTRODUCTION_DELETE: TypedDocumentNode<
	QuoteIntroductionDeleteMutation,
	QuoteIntroductionDeleteMutationVariables
> = gql`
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

export const QUOTE_REVIEWS_CREATE: TypedDocumentNode<
	QuoteReviewsCreateMutation,
	QuoteReviewsCreateMutationVariables
> = gql`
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

export const QUOTE_REVIEWS_EDIT: TypedDocumentNode<
	QuoteReviewsEditMutation,
	QuoteReviewsEditMutationVariables
> = gql`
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

export const QUOTE_REVIEWS_DELETE: TypedDocumentNode<
	QuoteReviewsDeleteMutation,
	QuoteReviewsDeleteMutationVariables
> = gql`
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

export const QUOTE_IMAGES_CREATE: TypedDocumentNode<
	QuoteImagesCreateMutation,
	QuoteImagesCreateMutationVariables
> = gql`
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

export const QUOTE_IMAGES_EDIT: TypedDocumentNode<
	QuoteImagesEditMutation,
	QuoteImagesEditMutationVariables
> = gql`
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

export const QUOTE_IMAGES_DELETE: TypedDocumentNode<
	QuoteImagesDeleteMutation,
	QuoteImagesDeleteMutationVariables
> = gql`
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

export const QUOTE_ATTACHMENTS_CREATE: TypedDocumentNode<
	QuoteAttachmentsCreateMutation,
	QuoteAttachmentsCreateMutationVariables
> = gql`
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

export const QUOTE_ATTACHMENTS_EDIT: TypedDocumentNode<
	QuoteAttachmentsEditMutation,
	QuoteAttachmentsEditMutationVariables
> = gql`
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

export const QUOTE_ATTACHMENTS_DELETE: TypedDocumentNode<
	QuoteAttachmentsDeleteMutation,
	QuoteAttachmentsDeleteMutationVariables
> = gql`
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
