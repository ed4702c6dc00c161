import type { QuoteLayoutSectionsFragment } from "./documents.generated";

export type LayoutSections = QuoteLayoutSectionsFragment["layoutSections"];

/** The fields of a quote that its sections need. */
export interface QuoteWithSections {
	id: string;
	signature?: { id: string } | null;
	layoutSections: LayoutSections;
}

type SectionOf<Name extends keyof NonNullable<LayoutSections>> =
	Pick<NonNullable<LayoutSections>, Name> | null | undefined;

/** A file as the cards and editors use it. Unknown fields are empty. */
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

/** The most reviews that a quote can show. */
export const MAX_REVIEWS = 3;

export interface ReviewsSectionContent {
	reviews: readonly Review[];
}

/** The two sections that contain files. They share one editor. */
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
	url?: string | null;
	contentType?: string | null;
	filename?: string | null;
	fileSize?: number | null;
}

const toSectionFile = (file: StoredFile): SectionFile => ({
	id: file.id,
	url: file.url ?? "",
	contentType: file.contentType ?? "",
	fileName: file.filename ?? "",
	fileSize: file.fileSize ?? 0,
});

export function getIntroductionContent(
	sections: SectionOf<"introductionSection">,
): IntroductionSectionContent {
	const section = sections?.introductionSection;
	return {
		title: section?.title ?? "",
		body: section?.body ?? "",
		image: section?.image ? toSectionFile(section.image) : emptyFile,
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

export function getFilesContent(
	sections: LayoutSections,
	type: FilesSectionType,
): FilesSectionContent {
	const nodes = getFilesSection(sections, type)?.nodes ?? [];
	const attachments = nodes.flatMap((node) => node?.fileAttachment ?? []);
	return { files: attachments.map(toSectionFile) };
}

export const getReviewsContent = (
	sections: SectionOf<"reviewsSection">,
): ReviewsSectionContent => ({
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
