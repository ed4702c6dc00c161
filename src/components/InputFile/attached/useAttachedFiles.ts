import { useFormContext, useWatch } from "react-hook-form";
import { useGalleryPreviewSetup } from "@/components/GalleryPreview";
import {
	type AddedFile,
	type AttachedFiles,
	filesInOrder,
	isAdded,
	type SavedAttachment,
	savedOriginal,
} from "./attachedFiles";
import { type UploadOptions, type Uploads, useUploads } from "./useUploads";

export interface AttachedFilesOptions<Saved> extends UploadOptions {
	/** The files that the record already has. */
	saved?: readonly Saved[];
	/** Identifies the screen in analytics. */
	gallerySource?: string;
	/** Called when the user has removed a file. */
	onRemoved?: () => void;
}

interface FormFiles<Saved> extends Omit<Uploads, "remove"> {
	/** In the order of the screen. */
	shown: readonly (AddedFile | Saved)[];
	/** Opens a picture in the viewer. */
	preview: (file: AddedFile | Saved) => void;
	/** Removes a file with all its copies. */
	remove: (file: AddedFile | Saved) => void;
}

const none: readonly never[] = [];

/**
 * The files of the surrounding form, as `AttachedFiles`: those that the record gets, and those that it loses.
 * The record itself changes only when the form is saved.
 */
export function useAttachedFiles<Saved extends SavedAttachment>({
	saved = none,
	gallerySource = "",
	onRemoved,
	...options
}: AttachedFilesOptions<Saved> = {}): FormFiles<Saved> {
	const { getValues, setValue } = useFormContext<AttachedFiles>();
	const [added = [], removed = []] = useWatch<
		AttachedFiles,
		["attachmentsToAdd", "attachmentsToDelete"]
	>({ name: ["attachmentsToAdd", "attachmentsToDelete"] });
	const uploads = useUploads(
		{
			added,
			read: () => getValues("attachmentsToAdd"),
			write: (files) => setValue("attachmentsToAdd", files, { shouldDirty: true }),
		},
		options,
	);
	/** Removes a file with all its copies. */
	function remove(file: AddedFile | Saved): void {
		const original = isAdded(file) ? savedOriginal(uploads.find(file) ?? file) : file;
		if (isAdded(file)) uploads.remove(file);
		const all = getValues("attachmentsToDelete") ?? [];
		if (original && !all.some(({ id }) => id === original.id))
			setValue("attachmentsToDelete", [...all, original], { shouldDirty: true });
		onRemoved?.();
	}

	const copied = added.map(savedOriginal);
	const kept = saved.filter(({ id }) => ![...removed, ...copied].some((file) => file?.id === id));
	const { handlePreviewPress } = useGalleryPreviewSetup({
		fields: added,
		existingAttachments: kept,
		removeAddedFile: remove,
		removeExistingFile: remove,
		addAnnotatedImage: uploads.annotate,
		source: gallerySource,
	});
	return {
		...uploads,
		remove,
		preview: handlePreviewPress,
		shown: options.addsAtEnd
			? filesInOrder(saved, { attachmentsToAdd: added, attachmentsToDelete: removed })
			: [...added, ...kept],
	};
}
