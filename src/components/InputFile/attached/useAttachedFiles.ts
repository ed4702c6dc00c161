import { useRef } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import type { LocalFile } from "@/platform/pictures";
import type { FileUpload } from "@/providers/FileUpload";
import {
	type AddedFile,
	type AttachedFiles,
	isAdded,
	type SavedAttachment,
	savedOriginal,
	withReport,
} from "./attachedFiles";
import { useRestoredFiles } from "./useRestoredFiles";

/**
 * The lists of files of the form around it, as `AttachedFiles` names them: those that the record gets, and
 * those of its own that it loses. `restoredFiles` is for the `InputFile` beside them, and `lostFiles` for
 * the person.
 */
export function useAttachedFiles() {
	const { getValues, setValue } = useFormContext<AttachedFiles>();
	const added = useWatch<AttachedFiles, "attachmentsToAdd">({ name: "attachmentsToAdd" }) ?? [];
	const removed =
		useWatch<AttachedFiles, "attachmentsToDelete">({ name: "attachmentsToDelete" }) ?? [];
	/** By the address of an annotated copy, what it was made of. */
	const originals = useRef(new Map<string, AddedFile | SavedAttachment>());

	const change = (update: (files: AddedFile[]) => AddedFile[]) =>
		setValue("attachmentsToAdd", update(getValues("attachmentsToAdd") ?? []), {
			shouldDirty: true,
		});
	const replace = (file: AddedFile, other: AddedFile) =>
		change((all) => all.map((one) => (one.uuid === file.uuid ? other : one)));
	const removeAdded = ({ uuid }: AddedFile) =>
		change((all) => all.filter((file) => file.uuid !== uuid));
	const removeSaved = (file: SavedAttachment) =>
		setValue("attachmentsToDelete", [...(getValues("attachmentsToDelete") ?? []), file], {
			shouldDirty: true,
		});
	const { knowFile, restoredFiles, lostFiles } = useRestoredFiles(added, change);

	return {
		added,
		removed,
		restoredFiles,
		lostFiles,
		removeAdded,
		removeSaved,
		/** A report on a file that was removed meanwhile is dropped. */
		write: (upload: FileUpload) => change((all) => all.map((file) => withReport(file, upload))),
		find: ({ uuid }: AddedFile) => getValues("attachmentsToAdd").find((file) => file.uuid === uuid),
		rememberOriginal(copy: LocalFile, original: AddedFile | SavedAttachment) {
			originals.current.set(copy.uri, original);
		},
		add(upload: FileUpload) {
			knowFile(upload);
			const original = originals.current.get(upload.sourcePath);
			const file: AddedFile = { ...upload, ...(original && { replaces: original }) };
			// An annotated copy stands where its original stood.
			if (original && isAdded(original)) replace(original, file);
			else change((all) => [file, ...all]);
		},
		/** The picture is gone, whatever copy of it showed. */
		removePicture(file: AddedFile) {
			const original = savedOriginal(file);
			removeAdded(file);
			if (original) removeSaved(original);
		},
		/** What an annotated copy was made of takes its place again. */
		takeBack(file: AddedFile) {
			const { replaces } = file;
			if (replaces && isAdded(replaces)) replace(file, replaces);
			else removeAdded(file);
		},
	};
}
