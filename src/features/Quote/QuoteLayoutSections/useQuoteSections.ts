import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useMemo } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	open,
	QUOTE_FILE_UPLOAD_ROUTE,
	QUOTE_INTRODUCTION_ROUTE,
	QUOTE_REVIEWS_ROUTE,
} from "@/navigation/routes";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import {
	QUOTE_ATTACHMENTS_CREATE,
	QUOTE_ATTACHMENTS_DELETE,
	QUOTE_ATTACHMENTS_EDIT,
	QUOTE_IMAGES_CREATE,
	QUOTE_IMAGES_DELETE,
	QUOTE_IMAGES_EDIT,
	QUOTE_INTRODUCTION_CREATE,
	QUOTE_INTRODUCTION_DELETE,
	QUOTE_INTRODUCTION_EDIT,
	QUOTE_REVIEWS_CREATE,
	QUOTE_REVIEWS_DELETE,
	QUOTE_REVIEWS_EDIT,
} from "./mutations";
import {
	type FilesSectionContent,
	FilesSectionType,
	filesHasContent,
	filesOf,
	filesSectionOf,
	type IntroductionSectionContent,
	introductionHasContent,
	introductionOf,
	type LayoutSections,
	type ReviewsSectionContent,
	reviewsHasContent,
	reviewsOf,
} from "./sectionContent";

/** What the sections read of the quote that they belong to. */
export interface SectionsQuote {
	id: string;
	signature?: { id: string } | null;
	layoutSections: LayoutSections;
}

/** Whether the business has the sections, and whether this one has a place on the quote. */
function useMayShow() {
	const { flagStatus } = useFlags();
	const { writeQuotes } = useQuotePermissions();
	const status = flagStatus(FLAGS.AdvancedQuoteCustomization);
	return (hasContent: boolean, stages: readonly string[]) =>
		stages.includes(status ?? "") && (hasContent || writeQuotes);
}

type Saving<Input> = TypedDocumentNode<object, { quoteId: string; input: Input }>;
type Removing = TypedDocumentNode<object, { quoteId: string }>;

interface SectionMutations<Input extends OperationVariables> {
	createMutation: Saving<Input>;
	editMutation: Saving<Input>;
	deleteMutation: Removing;
}

/** Saves one section, whether or not the quote has had it, or removes it; both fail as a form's save does. */
function useSectionWrites<Input extends OperationVariables>(
	quoteId: string,
	isStored: boolean,
	{ createMutation, editMutation, deleteMutation }: SectionMutations<Input>,
) {
	const [save] = useMutation(isStored ? editMutation : createMutation);
	const [remove] = useMutation(deleteMutation);
	return {
		save: (input: Input) => apolloFormSubmitPromise(() => save({ variables: { quoteId, input } })),
		remove: () => apolloFormSubmitPromise(() => remove({ variables: { quoteId } })),
	};
}

export function useQuoteIntroduction({ id, signature, layoutSections }: SectionsQuote) {
	const section = layoutSections?.introductionSection;
	const introductionContent = useMemo(
		() => introductionOf({ introductionSection: section } as LayoutSections),
		[section],
	);
	const { save, remove } = useSectionWrites(id, Boolean(section?.id), {
		createMutation: QUOTE_INTRODUCTION_CREATE,
		editMutation: QUOTE_INTRODUCTION_EDIT,
		deleteMutation: QUOTE_INTRODUCTION_DELETE,
	});
	return {
		introductionContent,
		showIntroductionSection: useMayShow()(introductionHasContent(introductionContent), [
			"wip",
			"on",
		]),
		navigateToIntroductionEdit: () =>
			open(QUOTE_INTRODUCTION_ROUTE, {
				content: introductionContent,
				onSave: ({ title, body, image }: IntroductionSectionContent) =>
					save({ title, body, ...(image.id && { imageSignedId: image.id }) }),
				onDelete: remove,
				hasQuoteSignature: Boolean(signature),
			}),
	};
}

export function useQuoteReviews({ id, signature, layoutSections }: SectionsQuote) {
	const section = layoutSections?.reviewsSection;
	const reviewsContent = useMemo(
		() => reviewsOf({ reviewsSection: section } as LayoutSections),
		[section],
	);
	const { save, remove: handleDelete } = useSectionWrites(id, Boolean(section?.id), {
		createMutation: QUOTE_REVIEWS_CREATE,
		editMutation: QUOTE_REVIEWS_EDIT,
		deleteMutation: QUOTE_REVIEWS_DELETE,
	});
	return {
		reviewsContent,
		showReviewsSection: useMayShow()(reviewsHasContent(reviewsContent), ["wip"]),
		navigateToReviewsEdit: () =>
			open(QUOTE_REVIEWS_ROUTE, {
				content: reviewsContent,
				onSave: ({ reviews }: ReviewsSectionContent) =>
					save({ reviewIds: reviews.map((review) => review.id) }),
				onDelete: handleDelete,
				hasQuoteSignature: Boolean(signature),
			}),
		handleDelete,
	};
}

interface FilesOptions<Input extends OperationVariables> extends SectionMutations<Input> {
	sectionType: FilesSectionType;
	toInput: (ids: string[]) => Input;
}

export function useQuoteFiles<Input extends OperationVariables>(
	{ id, signature, layoutSections }: SectionsQuote,
	{ sectionType, toInput, ...mutations }: FilesOptions<Input>,
) {
	const isStored = Boolean(filesSectionOf(layoutSections, sectionType)?.id);
	const filesContent = useMemo(
		() => filesOf(layoutSections, sectionType),
		[layoutSections, sectionType],
	);
	const { save, remove } = useSectionWrites(id, isStored, mutations);
	return {
		filesContent,
		showFilesSection: useMayShow()(filesHasContent(filesContent), ["wip"]),
		navigateToFilesEdit: () =>
			open(QUOTE_FILE_UPLOAD_ROUTE, {
				content: filesContent,
				type: sectionType,
				onSave: ({ files }: FilesSectionContent) => save(toInput(files.map((file) => file.id))),
				onDelete: remove,
				hasQuoteSignature: Boolean(signature),
			}),
	};
}

export function useQuoteImages(quote: SectionsQuote) {
	const { filesContent, showFilesSection, navigateToFilesEdit } = useQuoteFiles(quote, {
		sectionType: FilesSectionType.Images,
		createMutation: QUOTE_IMAGES_CREATE,
		editMutation: QUOTE_IMAGES_EDIT,
		deleteMutation: QUOTE_IMAGES_DELETE,
		toInput: (imageIds) => ({ imageIds }),
	});
	return {
		imagesContent: filesContent,
		showImagesSection: showFilesSection,
		navigateToImagesEdit: navigateToFilesEdit,
	};
}

export function useQuoteAttachments(quote: SectionsQuote) {
	const { filesContent, showFilesSection, navigateToFilesEdit } = useQuoteFiles(quote, {
		sectionType: FilesSectionType.Attachments,
		createMutation: QUOTE_ATTACHMENTS_CREATE,
		editMutation: QUOTE_ATTACHMENTS_EDIT,
		deleteMutation: QUOTE_ATTACHMENTS_DELETE,
		toInput: (attachmentIds) => ({ attachmentIds }),
	});
	return {
		attachmentsContent: filesContent,
		showAttachmentsSection: showFilesSection,
		navigateToAttachmentsEdit: navigateToFilesEdit,
	};
}
