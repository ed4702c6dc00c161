import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useMemo } from "react";
import { fetchNewest, submitChange } from "@/graphql/submit";
import { screenTarget, useLiveScreens } from "@/hooks/useLiveScreens";
import { useQuotePermissions } from "@/modules/CreateSources";
import {
	QUOTE_FILE_UPLOAD_ROUTE,
	QUOTE_INTRODUCTION_ROUTE,
	QUOTE_REVIEWS_ROUTE,
} from "@/navigation/routes";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { applyOrder, idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { useFreshQuote, useHasQuoteSignature } from "../hooks/useQuoteQuery";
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
	getFilesContent,
	getFilesSection,
	getIntroductionContent,
	getReviewsContent,
	type IntroductionSectionContent,
	introductionHasContent,
	type LayoutSections,
	MAX_REVIEWS,
	type ReviewsSectionContent,
	reviewsHasContent,
} from "./sectionContent";

/** The fields of a quote that its sections need. */
interface SectionsQuote {
	id: string;
	signature?: { id: string } | null;
	layoutSections: LayoutSections;
}

/** Whether the business has the sections, and whether this one is shown on the quote. */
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

/**
 * Saves or removes one section. Both reject with a `FormSubmitError`. A section is sent as a whole, so the changes are
 * applied to the quote's current one.
 */
function useSectionWrites<Input extends OperationVariables>(
	quoteId: string,
	{ createMutation, editMutation, deleteMutation }: SectionMutations<Input>,
) {
	const fetchQuote = useFreshQuote(quoteId);
	const [create] = useMutation(createMutation);
	const [edit] = useMutation(editMutation);
	const [remove] = useMutation(deleteMutation);
	const fetchSections = async () => (await fetchNewest(fetchQuote)).layoutSections;
	return {
		fetchSections,
		save: async (toInput: (sections: LayoutSections) => { isStored: boolean; input: Input }) => {
			const { isStored, input } = toInput(await fetchSections());
			const save = isStored ? edit : create;
			return submitChange(quoteId, save, { quoteId, input });
		},
		// Goes through `submitChange` too, so that no earlier save of the section arrives after the removal.
		remove: () => submitChange(quoteId, () => remove({ variables: { quoteId } }), { input: null }),
	};
}

export function useQuoteIntroduction(quote: SectionsQuote) {
	const { id, layoutSections } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const section = layoutSections?.introductionSection;
	const introductionContent = useMemo(
		() => getIntroductionContent({ introductionSection: section } as LayoutSections),
		[section],
	);
	const { save, remove, fetchSections } = useSectionWrites(id, {
		createMutation: QUOTE_INTRODUCTION_CREATE,
		editMutation: QUOTE_INTRODUCTION_EDIT,
		deleteMutation: QUOTE_INTRODUCTION_DELETE,
	});
	const { edit } = useLiveScreens({
		edit: () =>
			screenTarget(QUOTE_INTRODUCTION_ROUTE, {
				record: id,
				content: introductionContent,
				fetchText: async () => getIntroductionContent(await fetchSections()).body,
				onSave: (_content: IntroductionSectionContent, changes = {}) =>
					save((sections) => {
						const { title, body, image } = { ...getIntroductionContent(sections), ...changes };
						return {
							isStored: Boolean(sections?.introductionSection?.id),
							input: { title, body, ...(image.id && { imageSignedId: image.id }) },
						};
					}),
				onDelete: remove,
				hasQuoteSignature,
			}),
	});
	return {
		introductionContent,
		showIntroductionSection: useMayShow()(introductionHasContent(introductionContent), [
			"wip",
			"on",
		]),
		navigateToIntroductionEdit: edit,
	};
}

export function useQuoteReviews(quote: SectionsQuote) {
	const { id, layoutSections } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const section = layoutSections?.reviewsSection;
	const reviewsContent = useMemo(
		() => getReviewsContent({ reviewsSection: section } as LayoutSections),
		[section],
	);
	const { save, remove: handleDelete } = useSectionWrites(id, {
		createMutation: QUOTE_REVIEWS_CREATE,
		editMutation: QUOTE_REVIEWS_EDIT,
		deleteMutation: QUOTE_REVIEWS_DELETE,
	});
	const { edit } = useLiveScreens({
		edit: () =>
			screenTarget(QUOTE_REVIEWS_ROUTE, {
				record: id,
				content: reviewsContent,
				onSave: ({ reviews }: ReviewsSectionContent, before) =>
					save((sections) => ({
						isStored: Boolean(sections?.reviewsSection?.id),
						input: {
							reviewIds: applyOrder(
								mergeListChanges(
									idsOf(getReviewsContent(sections).reviews),
									idsOf(before?.reviews),
									idsOf(reviews),
									// If another user has chosen reviews too and there are too many now, those of this save are kept.
								).slice(-MAX_REVIEWS),
								idsOf(reviews),
							),
						},
					})),
				onDelete: handleDelete,
				hasQuoteSignature,
			}),
	});
	return {
		reviewsContent,
		showReviewsSection: useMayShow()(reviewsHasContent(reviewsContent), ["wip"]),
		navigateToReviewsEdit: edit,
		handleDelete,
	};
}

interface FilesOptions<Input extends OperationVariables> extends SectionMutations<Input> {
	sectionType: FilesSectionType;
	toInput: (ids: string[]) => Input;
}

export function useQuoteFiles<Input extends OperationVariables>(
	quote: SectionsQuote,
	{ sectionType, toInput, ...mutations }: FilesOptions<Input>,
) {
	const { id, layoutSections } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const filesContent = useMemo(
		() => getFilesContent(layoutSections, sectionType),
		[layoutSections, sectionType],
	);
	const { save, remove } = useSectionWrites(id, mutations);
	const { edit } = useLiveScreens({
		edit: () =>
			screenTarget(QUOTE_FILE_UPLOAD_ROUTE, {
				content: filesContent,
				type: sectionType,
				onSave: ({ files }: FilesSectionContent, before) =>
					save((sections) => ({
						isStored: Boolean(getFilesSection(sections, sectionType)?.id),
						input: toInput(
							applyOrder(
								mergeListChanges(
									idsOf(getFilesContent(sections, sectionType).files),
									idsOf(before?.files),
									idsOf(files),
								),
								idsOf(files),
							),
						),
					})),
				onDelete: remove,
				hasQuoteSignature,
			}),
	});
	return {
		filesContent,
		showFilesSection: useMayShow()(filesHasContent(filesContent), ["wip"]),
		navigateToFilesEdit: edit,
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
