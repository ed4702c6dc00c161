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

type SectionName = "introduction" | "images" | "attachments" | "reviews";

function updateSection(
	quote: Row,
	section: { name: SectionName; content: Fields | null },
	{ db, now }: Context,
) {
	const sections = { ...quote.sections, [section.name]: section.content };
	db.update(quote, { sections, updatedAt: now.toISOString() });
	return { quote: unsignQuote(quote, db) };
}

/** The mutation that saves a section. It replaces the old one, so pictures that aren't sent again are removed. */
const saveSection =
	(name: SectionName): RootResolver =>
	({ quoteId, input }, context) => {
		const quote = context.db.getOrThrow("Quote", quoteId);
		const id = quote.sections?.[name]?.id ?? context.db.create("QuoteSection", {}).id;
		return updateSection(quote, { name, content: { ...input, id } }, context);
	};

const removeSection =
	(name: SectionName): RootResolver =>
	({ quoteId }, context) =>
		updateSection(context.db.getOrThrow("Quote", quoteId), { name, content: null }, context);

export const sectionMutations: Domain["mutation"] = {
	quoteIntroductionCreate: saveSection("introduction"),
	quoteIntroductionEdit: saveSection("introduction"),
	quoteIntroductionDelete: removeSection("introduction"),
	quoteCreateReviews: saveSection("reviews"),
	quoteEditReviews: saveSection("reviews"),
	quoteDeleteReviews: removeSection("reviews"),
	quoteCreateImages: saveSection("images"),
	quoteEditImages: saveSection("images"),
	quoteDeleteImages: removeSection("images"),
	quoteCreateAttachments: saveSection("attachments"),
	quoteEditAttachments: saveSection("attachments"),
	quoteDeleteAttachments: removeSection("attachments"),
};
