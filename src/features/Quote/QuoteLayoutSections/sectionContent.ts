import type { QuoteLayoutSectionsFragment } from "./documents.generated";

export type LayoutSections = QuoteLayoutSectionsFragment["layoutSections"];

/** A file as cards and editors hold it. Unknown fields are empty. */
export interface SectionFile {
	id: string;
	url: string;
	contentType: string;
	fileName: string;
	fileSize: number;
	/** The service's URL of a new file, whose `url` is local. */
	storedUrl?: string;
}

export interface IntroductionSectionContent {
	title: string;
	body: string;
	image: SectionFile;
}

export interface FilesSectionContent {
	files: SectionFile[];
}

export type Review = NonNullable<NonNullable<LayoutSections>["reviewsSection"]>["reviews"][number];

/** A quote has room for no more. */
export const MAX_REVIEWS = 3;

export interface ReviewsSectionContent {
	reviews: readonly Review[];
}

/** The two sections that hold files. They share one editor. */
export enum FilesSectionType {
	Images = "images",
	Attachments = "imagesPlusDocuments",
}

export const emptyFile: SectionFile = {
	id: "",
	url: "",
	contentType: "",
	fileName: "",
	fileSize: 0,
};

interface StoredFile {
	id: string;
	url: string;
	contentType: string;
	filename: string;
	fileSize: number;
}

const toSectionFile = (file: StoredFile | null | undefined): SectionFile =>
	file
		? {
				id: file.id,
				url: file.url ?? "",
				contentType: file.contentType ?? "",
				fileName: file.filename ?? "",
				fileSize: file.fileSize ?? 0,
			}
		: emptyFile;

export function getIntroductionContent(sections: LayoutSections): IntroductionSectionContent {
	const section = sections?.introductionSection;
	return {
		title: section?.title ?? "",
		body: section?.body ?? "",
		image: toSectionFile(section?.image),
	};
}

/** The section as the service returns it. Undefined if the quote doesn't have it. */
export function getFilesSection(sections: LayoutSections, type: FilesSectionType) {
	switch (type) {
		case FilesSectionType.Images: {
			const section = sections?.imagesSection;
			return section && { id: section.id, nodes: section.images.nodes };
		}
		case FilesSectionType.Attachments: {
			const section = sections?.attachmentsSection;
			return section && { id: section.id, nodes: section.attachments.nodes };
		}
		default:
			throw new Error(`Unknown section type: ${type}`);
	}
}

export const getFilesContent = (
	sections: LayoutSections,
	type: FilesSectionType,
): FilesSectionContent => ({
	files: (getFilesSection(sections, type)?.nodes ?? []).flatMap((node) =>
		node?.fileAttachment ? [toSectionFile(node.fileAttachment)] : [],
	),
});

export const getReviewsContent = (sections: LayoutSections): ReviewsSectionContent => ({
	reviews: sections?.reviewsSection?.reviews ?? [],
});

export const introductionHasContent = ({
	title,
	body,
	image,
}: IntroductionSectionContent): boolean => Boolean(title || body || image.id);

export const filesHasContent = ({ files }: FilesSectionContent): boolean => files.length > 0;

export const reviewsHasContent = ({ reviews }: ReviewsSectionContent): boolean =>
	reviews.length > 0;
