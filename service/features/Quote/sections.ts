import type { Context, Domain, Fields, RootResolver, Row } from "../../core/types";
import { fileUrl } from "../Upload/files";
import { unsignQuote } from "./unsignQuote";

/** A sample file, or one that a phone has uploaded. */
function attachmentOf(id: string | undefined, context: Context): Fields | null {
	const file = context.db.get(id);
	if (!file) return null;
	const { key, name, fileName = name, contentType } = file;
	const url = fileUrl(key, context);
	const fileSize = context.business.files.get(key)?.bytes.length ?? 0;
	return { id, filename: fileName, fileName, contentType, fileSize, url, thumbnailUrl: url };
}

const filesOf = (ids: string[], context: Context) => ({
	nodes: ids.map((id) => ({ id: `${id}-in-quote`, fileAttachment: attachmentOf(id, context) })),
});

/** The sections that a quote has besides its line items. The record stores each one as it was sent. */
export function layoutSectionsOf({ sections = {} }: Row, context: Context) {
	const { introduction, images, attachments, reviews } = sections;
	return {
		introductionSection: introduction && {
			...introduction,
			image: attachmentOf(introduction.imageSignedId, context),
		},
		imagesSection: images && { id: images.id, images: filesOf(images.imageIds, context) },
		attachmentsSection: attachments && {
			id: attachments.id,
			attachments: filesOf(attachments.attachmentIds, context),
		},
		reviewsSection: reviews && {
			id: reviews.id,
			reviews: reviews.reviewIds.map(context.db.get).filter(Boolean),
		},
	};
}

type Part = "introduction" | "images" | "attachments" | "reviews";

const change = (quote: Row, part: Part, content: Fields | null, { db, now }: Context) => {
	const sections = { ...quote.sections, [part]: content };
	db.update(quote, { sections, updatedAt: now.toISOString() });
	return { quote: unsignQuote(quote, db) };
};

/** Saves a section. It replaces the old one, so pictures that aren't sent again are removed. */
const save =
	(part: Part): RootResolver =>
	({ quoteId, input }, context) => {
		const quote = context.db.getOrThrow("Quote", quoteId);
		const id = quote.sections?.[part]?.id ?? context.db.create("QuoteSection", {}).id;
		return change(quote, part, { ...input, id }, context);
	};
const remove =
	(part: Part): RootResolver =>
	({ quoteId }, context) =>
		change(context.db.getOrThrow("Quote", quoteId), part, null, context);

export const sectionMutations: Domain["mutation"] = {
	quoteIntroductionCreate: save("introduction"),
	quoteIntroductionEdit: save("introduction"),
	quoteIntroductionDelete: remove("introduction"),
	quoteCreateReviews: save("reviews"),
	quoteEditReviews: save("reviews"),
	quoteDeleteReviews: remove("reviews"),
	quoteCreateImages: save("images"),
	quoteEditImages: save("images"),
	quoteDeleteImages: remove("images"),
	quoteCreateAttachments: save("attachments"),
	quoteEditAttachments: save("attachments"),
	quoteDeleteAttachments: remove("attachments"),
};
