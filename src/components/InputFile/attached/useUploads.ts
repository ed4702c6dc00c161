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
	added: readonly AddedFile[];
	/** Returns the newest files, since uploads may report faster than the screen renders. */
	read: () => readonly AddedFile[] | undefined;
	write: (files: AddedFile[]) => void;
}

export interface UploadOptions {
	/** Adds new files at the end; by default, at the beginning. */
	addsAtEnd?: boolean;
	/** There can be only one file: a new one replaces it. */
	isSingle?: boolean;
	/** The list outlives its screen, and so do the uploads. */
	isKept?: boolean;
	track?: ReturnType<typeof useTrackingEvents>;
	/** Returns false to refuse an uploaded file. */
	mayStay?: (upload: FileUpload) => boolean;
	onArrived?: (upload: FileUpload) => void;
	/** Called when an upload has ended, even if its form is closed. It has succeeded if `progress` is 1. */
	onEnded?: (upload: FileUpload) => void;
	/** Called when a file was refused. Returns true to remove it; otherwise it stays, marked as failed. */
	onFailed?: (upload: FileUpload) => unknown;
}

type InputProps = Pick<
	InputFileProps,
	"annotatedImages" | "restoredFiles" | "onFileSelected" | `onUpload${"Waiting" | "Start"}`
> &
	Pick<InputFileProps, `onUpload${"Progress" | "Complete" | "Error"}`>;

export interface Uploads {
	/** For the `InputFile`. */
	input: InputProps;
	/** A message about files that were lost when the app ended. */
	lostFiles: string | undefined;
	/** The current state of the file, even if it has been annotated since. */
	find: (file: Pick<AddedFile, "uuid">) => AddedFile | undefined;
	/** Removes a file, whichever of its copies is shown, and stops its uploads. */
	remove: (file: AddedFile) => void;
	/** Stops an upload, or removes a failed one. If it was an annotated copy, its original appears again. */
	takeBack: (upload: FileUpload) => void;
	/** Retries a failed upload. */
	uploadAgain: (file: AddedFile) => void;
	/** Replaces the picture at once, and for good when the copy is uploaded. */
	annotate: (copy: LocalFile, original: AddedFile | SavedAttachment) => void;
}

const none: readonly never[] = [];

/** The new files of a screen, from their selection until they are removed, including those of a draft. */
export function useUploads(
	{ added, read, write }: HeldFiles,
	options: UploadOptions = {},
): Uploads {
	const { addsAtEnd, isSingle, isKept, track, mayStay, onArrived, onEnded, onFailed } = options;
	/** The original of each annotated copy, by the copy's path. */
	const originals = useRef(new Map<string, AddedFile | SavedAttachment>());
	const [annotatedImages, setAnnotatedImages] = useState<readonly LocalFile[]>(none);

	const change = (update: (files: AddedFile[]) => AddedFile[]) =>
		write(update([...(read() ?? [])]));
	/** The current state of the file, even if it has been annotated since. */
	const find = ({ uuid }: Pick<AddedFile, "uuid">) =>
		read()?.find((file) => copiesOf(file).some((copy) => copy.uuid === uuid));
	const put = (file: AddedFile, other?: AddedFile) =>
		change((all) => all.flatMap((one) => (one.uuid !== file.uuid ? [one] : other ? [other] : [])));
	const { knowFile, uploadAgain, restoredFiles, lostFiles } = useRestoredFiles(
		added,
		change,
		isKept,
	);

	/** Ignores late reports about removed files. */
	const report = (upload: FileUpload) => {
		if (find(upload)) change((all) => all.map((file) => withReport(file, upload)));
	};

	/** Removes a file, whichever of its copies is shown, and stops its uploads. */
	function remove(file: AddedFile): void {
		const now = find(file);
		if (!now) return;
		put(now);
		for (const copy of copiesOf(now)) if (!isFinished(copy)) copy.cancel?.();
	}

	/** Stops an upload, or removes a failed one. If it was an annotated copy, its original appears again. */
	function takeBack(upload: FileUpload): void {
		const file = find(upload);
		if (!file) return;
		const rest = changeCopies(file, (copy) => (copy.uuid === upload.uuid ? undefined : copy));
		put(file, rest && isAdded(rest) ? rest : undefined);
		upload.cancel?.();
	}

	function add(upload: FileUpload): void {
		knowFile(upload);
		const original = originals.current.get(upload.sourcePath);
		if (original && isAdded(original)) {
			const now = find(original);
			// An annotated copy takes its original's place.
			if (now) put(now, { ...upload, replaces: now });
			return;
		}
		const file: AddedFile = { ...upload, ...(original && { replaces: original }) };
		if (isSingle) for (const other of read() ?? []) remove(other);
		change((all) => (addsAtEnd ? [...all, file] : [file, ...all]));
	}

	const input: InputProps = {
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
			onEnded?.(upload);
			// A failed upload also reports completion, before its error.
			if (upload.progress !== 1) return;
			track?.recordFileUploadCompletedEvent(upload);
			onArrived?.(upload);
			if (find(upload) && mayStay?.(upload) === false) takeBack(upload);
			else report(upload);
		},
		onUploadError(upload) {
			track?.recordFileUploadFailedEvent(upload);
			if (find(upload) && onFailed?.(upload) === true) takeBack(upload);
			else report(upload);
		},
	};
	return {
		/** For the `InputFile`. */
		input,
		/** A message about files that were lost when the app ended. */
		lostFiles,
		find,
		remove,
		takeBack,
		uploadAgain,
		/** Replaces the picture at once, and for good when the copy is uploaded. */
		annotate(copy: LocalFile, original: AddedFile | SavedAttachment) {
			originals.current.set(copy.uri, original);
			setAnnotatedImages([copy]);
		},
	};
}
