/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type QuoteLayoutAttachmentsSectionAttributes = {
  attachmentIds: Array<string>;
};

export type QuoteLayoutImagesSectionAttributes = {
  imageIds: Array<string>;
};

export type QuoteLayoutIntroductionSectionAttributes = {
  body?: string | null | undefined;
  /** Left out, the section has no picture any more. */
  imageSignedId?: string | null | undefined;
  title?: string | null | undefined;
};

export type QuoteLayoutReviewsSectionAttributes = {
  reviewIds: Array<string>;
};

export type QuoteLayoutReviewsSectionEditAttributes = {
  reviewIds: Array<string>;
};

export type ChangedQuoteSectionsFragment = { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null };

export type QuoteIntroductionCreateMutationVariables = Exact<{
  input: QuoteLayoutIntroductionSectionAttributes;
  quoteId: string;
}>;


export type QuoteIntroductionCreateMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteIntroductionEditMutationVariables = Exact<{
  input: QuoteLayoutIntroductionSectionAttributes;
  quoteId: string;
}>;


export type QuoteIntroductionEditMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteIntroductionDeleteMutationVariables = Exact<{
  quoteId: string;
}>;


export type QuoteIntroductionDeleteMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteReviewsCreateMutationVariables = Exact<{
  input: QuoteLayoutReviewsSectionAttributes;
  quoteId: string;
}>;


export type QuoteReviewsCreateMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteReviewsEditMutationVariables = Exact<{
  input: QuoteLayoutReviewsSectionEditAttributes;
  quoteId: string;
}>;


export type QuoteReviewsEditMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteReviewsDeleteMutationVariables = Exact<{
  quoteId: string;
}>;


export type QuoteReviewsDeleteMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteImagesCreateMutationVariables = Exact<{
  input: QuoteLayoutImagesSectionAttributes;
  quoteId: string;
}>;


export type QuoteImagesCreateMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteImagesEditMutationVariables = Exact<{
  input: QuoteLayoutImagesSectionAttributes;
  quoteId: string;
}>;


export type QuoteImagesEditMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteImagesDeleteMutationVariables = Exact<{
  quoteId: string;
}>;


export type QuoteImagesDeleteMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteAttachmentsCreateMutationVariables = Exact<{
  input: QuoteLayoutAttachmentsSectionAttributes;
  quoteId: string;
}>;


export type QuoteAttachmentsCreateMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteAttachmentsEditMutationVariables = Exact<{
  input: QuoteLayoutAttachmentsSectionAttributes;
  quoteId: string;
}>;


export type QuoteAttachmentsEditMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteAttachmentsDeleteMutationVariables = Exact<{
  quoteId: string;
}>;


export type QuoteAttachmentsDeleteMutation = { data: { quote: { id: string, signature: { id: string } | null, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } };

export type QuoteIntroductionCreateDocument = TypedDocumentNode<QuoteIntroductionCreateMutation, QuoteIntroductionCreateMutationVariables>;
export type QuoteIntroductionEditDocument = TypedDocumentNode<QuoteIntroductionEditMutation, QuoteIntroductionEditMutationVariables>;
export type QuoteIntroductionDeleteDocument = TypedDocumentNode<QuoteIntroductionDeleteMutation, QuoteIntroductionDeleteMutationVariables>;
export type QuoteReviewsCreateDocument = TypedDocumentNode<QuoteReviewsCreateMutation, QuoteReviewsCreateMutationVariables>;
export type QuoteReviewsEditDocument = TypedDocumentNode<QuoteReviewsEditMutation, QuoteReviewsEditMutationVariables>;
export type QuoteReviewsDeleteDocument = TypedDocumentNode<QuoteReviewsDeleteMutation, QuoteReviewsDeleteMutationVariables>;
export type QuoteImagesCreateDocument = TypedDocumentNode<QuoteImagesCreateMutation, QuoteImagesCreateMutationVariables>;
export type QuoteImagesEditDocument = TypedDocumentNode<QuoteImagesEditMutation, QuoteImagesEditMutationVariables>;
export type QuoteImagesDeleteDocument = TypedDocumentNode<QuoteImagesDeleteMutation, QuoteImagesDeleteMutationVariables>;
export type QuoteAttachmentsCreateDocument = TypedDocumentNode<QuoteAttachmentsCreateMutation, QuoteAttachmentsCreateMutationVariables>;
export type QuoteAttachmentsEditDocument = TypedDocumentNode<QuoteAttachmentsEditMutation, QuoteAttachmentsEditMutationVariables>;
export type QuoteAttachmentsDeleteDocument = TypedDocumentNode<QuoteAttachmentsDeleteMutation, QuoteAttachmentsDeleteMutationVariables>;