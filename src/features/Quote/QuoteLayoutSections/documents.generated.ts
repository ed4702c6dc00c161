/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type QuoteIntroductionSectionFragment = { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null };

export type QuoteImagesSectionFragment = { imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null };

export type QuoteAttachmentsSectionFragment = { attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null };

export type ReviewContentFragment = { id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null };

export type QuoteReviewsSectionFragment = { reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null };

export type QuoteLayoutSectionsFragment = { id: string, layoutSections: { introductionSection: { id: string, title: string | null, body: string | null, image: { id: string, url: string, contentType: string, filename: string, fileSize: number } | null } | null, attachmentsSection: { id: string, attachments: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, imagesSection: { id: string, images: { nodes: Array<{ fileAttachment: { id: string, url: string, contentType: string, filename: string, fileSize: number } }> } } | null, reviewsSection: { id: string, reviews: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null };

export type ReviewsContentQueryVariables = Exact<{ [key: string]: never; }>;


export type ReviewsContentQuery = { reviews: { reviews: { nodes: Array<{ id: string, rating: number | null, comment: string | null, updatedAt: string | null, reviewer: { displayName: string | null, isAnonymous: boolean, profilePhotoUrl: string | null } | null }> } | null } | null };

export type ReviewsContentDocument = TypedDocumentNode<ReviewsContentQuery, ReviewsContentQueryVariables>;