import { useRef, useState } from "react";
import type { LocalFile } from "@/platform/pictures";
import type { FileUpload } from "@/providers/FileUpload";
import type { InputFileProps } from "../InputFile";
import type { useTrackingEvents } from "../upload/useTrackingEvents";
import {
	type AddedFile,
	changeCopies,
	copiesOf,
	isAdded,
	isFinished,
	type SavedAttachment,
	withReport,
} from "./attachedFiles";
import { useRestoredFiles } from "./useRestoredFiles";

/** The state in which a screen holds its new files. */
interface HeldFiles {
	/** The files of the last render. */
	addedFiles: readonly AddedFile[];
	/** Returns the newest files, since uploads may report faster than the screen renders. */
	readFiles: () => readonly AddedFile[] | undefined;
	writeFiles: (files: AddedFile[]) => void;
}

export interface UploadOptions {
	/** Adds new files at the end; by default, at the beginning. */
	addsAtEnd?: boolean;
	/** There can be only one file: a new one replaces it. */
	isSingle?: boolean;
	/** The list outlives its screen, and so do the uploads. */
	outlivesScreen?: boolean;
	track?: ReturnType<typeof useTrackingEvents>;
	/** Returns false to refuse an uploaded file. */
	isFileAccepted?: (upload: FileUpload) => boolean;
	onFileUploaded?: (upload: FileUpload) => void;
	/** Called when an upload has ended, even if its form is closed. It has succeeded if `progress` is 1. */
	onUploadEnded?: (upload: FileUpload) => void;
	/** Called when a file was refused. Returns true to remove it; otherwise it stays, marked as failed. */
	onUploadFailed?: (upload: FileUpload) => unknown;
}

type InputProps = Pick<
	InputFileProps,
	"annotatedImages" | "restoredFiles" | "onFileSelected" | `onUpload${"Waiting" | "Start"}`
> &
	Pick<InputFileProps, `onUpload${"Progress" | "Complete" | "Error"}`>;

export interface Uploads {
	/** For the `InputFile`. */
	inputProps: InputProps;
	/** A message about files that were lost when the app ended. */
	lostFilesMessage: string | undefined;
	/** The current state of the file, even if it has been annotated since. */
	findFile: (file: Pick<AddedFile, "uuid">) => AddedFile | undefined;
	/** Removes a file, whichever of its copies is shown, and stops its uploads. */
	removeFile: (file: AddedFile) => void;
	/** Stops an upload, or removes a failed one. If it was an annotated copy, its original appears again. */
	discardUpload: (upload: FileUpload) => void;
	/** Retries a failed upload. */
	uploadAgain: (file: AddedFile) => void;
	/** Replaces the picture at once, and for good when the copy is uploaded. */
	annotateFile: (copy: LocalFile, original: AddedFile | SavedAttachment) => void;
}

const none: readonly never[] = [];

/** The new files of a screen, from their selection until they are removed, including those of a draft. */
export function useUploads(
	{ addedFiles, readFiles, writeFiles }: HeldFiles,
	options: UploadOptions = {},
): Uploads {
	const {
		addsAtEnd,
		isSingle,
		outlivesScreen,
		track,
		isFileAccepted,
		onFileUploaded,
		onUploadEnded,
		onUploadFailed,
	} = options;
	/** The original of each annotated copy, by the copy's path. */
	const originals = useRef(new Map<string, AddedFile | SavedAttachment>());
	const [annotatedImages, setAnnotatedImages] = useState<readonly LocalFile[]>(none);

	const change = (update: (files: AddedFile[]) => AddedFile[]) =>
		writeFiles(update([...(readFiles() ?? [])]));
	/** The current state of the file, even if it has been annotated since. */
	const findFile = ({ uuid }: Pick<AddedFile, "uuid">) =>
		readFiles()?.find((file) => copiesOf(file).some((copy) => copy.uuid === uuid));
	const put = (file: AddedFile, other?: AddedFile) =>
		change((all) => all.flatMap((one) => (one.uuid !== file.uuid ? [one] : other ? [other] : [])));
	const { markAsKnown, uploadAgain, restoredFiles, lostFilesMessage } = useRestoredFiles(
		addedFiles,
		change,
		outlivesScreen,
	);

	/** Ignores late reports about removed files. */
	const report = (upload: FileUpload) => {
		if (findFile(upload)) change((all) => all.map((file) => withReport(file, upload)));
	};

	/** Removes a file, whichever of its copies is shown, and stops its uploads. */
	function removeFile(file: AddedFile): void {
		const now = findFile(file);
		if (!now) return;
		put(now);
		for (const copy of copiesOf(now)) if (!isFinished(copy)) copy.cancel?.();
	}

	/** Stops an upload, or removes a failed one. If it was an annotated copy, its original appears again. */
	function discardUpload(upload: FileUpload): void {
		const file = findFile(upload);
		if (!file) return;
		const rest = changeCopies(file, (copy) => (copy.uuid === upload.uuid ? undefined : copy));
		put(file, rest && isAdded(rest) ? rest : undefined);
		upload.cancel?.();
	}

	function add(upload: FileUpload): void {
		markAsKnown(upload);
		const original = originals.current.get(upload.sourcePath);
		if (original && isAdded(original)) {
			const now = findFile(original);
			// An annotated copy takes its original's place.
			if (now) put(now, { ...upload, replaces: now });
			return;
		}
		const file: AddedFile = { ...upload, ...(original && { replaces: original }) };
		if (isSingle) for (const other of readFiles() ?? []) removeFile(other);
		change((all) => (addsAtEnd ? [...all, file] : [file, ...all]));
	}

	const inputProps: InputProps = {
		annotatedImages,
		restoredFiles,
		onFileSelected: add,
		onUploadWaiting: report,
		onUploadStart(upload) {
			track?.recordFileUploadStartedEvent(upload);
			report(upload);
		},
		onUploadProgress: report,
		onUploadComplete(upload) {
			onUploadEnded?.(upload);
			// A failed upload also reports completion, before its error.
			if (upload.progress !== 1) return;
			track?.recordFileUploadCompletedEvent(upload);
			onFileUploaded?.(upload);
			if (findFile(upload) && isFileAccepted?.(upload) === false) discardUpload(upload);
			else report(upload);
		},
		onUploadError(upload) {
			track?.recordFileUploadFailedEvent(upload);
			if (findFile(upload) && onUploadFailed?.(upload) === true) discardUpload(upload);
			else report(upload);
		},
	};
	return {
		/** For the `InputFile`. */
		inputProps,
		/** A message about files that were lost when the app ended. */
		lostFilesMessage,
		findFile,
		removeFile,
		discardUpload,
		uploadAgain,
		/** Replaces the picture at once, and for good when the copy is uploaded. */
		annotateFile(copy: LocalFile, original: AddedFile | SavedAttachment) {
			originals.current.set(copy.uri, original);
			setAnnotatedImages([copy]);
		},
	};
}
