import type { OperationVariables } from "@apollo/client";
import { useMemo } from "react";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { QUOTE_FILE_UPLOAD_ROUTE } from "@/navigation/routes";
import { applyOrder, idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { useHasQuoteSignature } from "../hooks/useQuoteQuery";
import {
	QUOTE_ATTACHMENTS_CREATE,
	QUOTE_ATTACHMENTS_DELETE,
	QUOTE_ATTACHMENTS_EDIT,
	QUOTE_IMAGES_CREATE,
	QUOTE_IMAGES_DELETE,
	QUOTE_IMAGES_EDIT,
} from "./mutations";
import {
	type FilesSectionContent,
	FilesSectionType,
	filesHasContent,
	getFilesContent,
	getFilesSection,
	type QuoteWithSections,
} from "./sectionContent";
import { useIsSectionVisible } from "./useIsSectionVisible";
import { type SectionDocuments, useSectionMutations } from "./useSectionMutations";

interface FilesOptions<Input extends OperationVariables> extends SectionDocuments<Input> {
	sectionType: FilesSectionType;
	toInput: (fileIds: string[]) => Input;
}

/** The images or attachments of a saved quote, and their editor. */
export function useQuoteFiles<Input extends OperationVariables>(
	quote: QuoteWithSections,
	{ sectionType, toInput, ...documents }: FilesOptions<Input>,
) {
	const { id: quoteId, layoutSections } = quote;
	const hasQuoteSignature = useHasQuoteSignature(quote);
	const filesContent = useMemo(
		() => getFilesContent(layoutSections, sectionType),
		[layoutSections, sectionType],
	);
	const showFilesSection = useIsSectionVisible(filesHasContent(filesContent), ["wip"]);
	const { saveSection, deleteSection } = useSectionMutations(quoteId, documents);

	const saveFiles = ({ files }: FilesSectionContent, before?: FilesSectionContent) =>
		saveSection((sections) => {
			const currentIds = idsOf(getFilesContent(sections, sectionType).files);
			const selectedIds = idsOf(files);
			const mergedIds = mergeListChanges(currentIds, idsOf(before?.files), selectedIds);
			return {
				isStored: Boolean(getFilesSection(sections, sectionType)?.id),
				input: toInput(applyOrder(mergedIds, selectedIds)),
			};
		});

	const { navigateToFilesEdit } = useScreensWithCurrentData({
		navigateToFilesEdit: () =>
			screenTarget(QUOTE_FILE_UPLOAD_ROUTE, {
				content: filesContent,
				type: sectionType,
				onSave: saveFiles,
				onDelete: deleteSection,
				hasQuoteSignature,
			}),
	});
	return { filesContent, showFilesSection, navigateToFilesEdit };
}

export function useQuoteImages(quote: QuoteWithSections) {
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

export function useQuoteAttachments(quote: QuoteWithSections) {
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
