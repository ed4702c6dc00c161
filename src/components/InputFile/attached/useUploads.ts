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

/** Where a screen holds its new files. */
interface HeldFiles {
	/** As they were drawn last. */
	added: readonly AddedFile[];
	/** The newest: reports may come faster than the screen is drawn. */
	read: () => readonly AddedFile[] | undefined;
	write: (files: AddedFile[]) => void;
}

export interface UploadOptions {
	/** A new file stands behind the others; left out, before them. */
	addsAtEnd?: boolean;
	/** There is place for one: the next takes it. */
	isSingle?: boolean;
	/** The list outlives its screen, and so do the uploads. */
	isKept?: boolean;
	track?: ReturnType<typeof useTrackingEvents>;
	/** False refuses a file that has arrived. */
	mayStay?: (upload: FileUpload) => boolean;
	onArrived?: (upload: FileUpload) => void;
	/** True gives the file up; else it stands there as failed. */
	onFailed?: (upload: FileUpload) => unknown;
}

type InputProps = Pick<
	InputFileProps,
	"annotatedImages" | "restoredFiles" | "onFileSelected" | `onUpload${"Waiting" | "Start"}`
> &
	Pick<InputFileProps, `onUpload${"Progress" | "Complete" | "Error"}`>;

const none: readonly never[] = [];

/** The new files of a screen, from the choice until they are removed, also when a draft brings them back. */
export function useUploads({ added, read, write }: HeldFiles, options: UploadOptions = {}) {
	const { addsAtEnd, isSingle, isKept, track, mayStay, onArrived, onFailed } = options;
	/** By the address of an annotated copy, what it was made of. */
	const originals = useRef(new Map<string, AddedFile | SavedAttachment>());
	const [annotatedImages, setAnnotatedImages] = useState<readonly LocalFile[]>(none);

	const change = (update: (files: AddedFile[]) => AddedFile[]) =>
		write(update([...(read() ?? [])]));
	/** The file as it is now, though it may have been drawn on since. */
	const find = ({ uuid }: Pick<AddedFile, "uuid">) =>
		read()?.find((file) => copiesOf(file).some((copy) => copy.uuid === uuid));
	const put = (file: AddedFile, other?: AddedFile) =>
		change((all) => all.flatMap((one) => (one.uuid !== file.uuid ? [one] : other ? [other] : [])));
	const { knowFile, uploadAgain, restoredFiles, lostFiles } = useRestoredFiles(
		added,
		change,
		isKept,
	);

	/** Late news of a file that was removed count for nothing. */
	const report = (upload: FileUpload) => {
		if (find(upload)) change((all) => all.map((file) => withReport(file, upload)));
	};

	/** Whatever copy of the picture shows. What is still on its way stops. */
	function remove(file: AddedFile): void {
		const now = find(file);
		if (!now) return;
		put(now);
		for (const copy of copiesOf(now)) if (!isFinished(copy)) copy.cancel?.();
	}

	/** Stops an upload, or gives up a failed one: what it was drawn on takes its place again. */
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
			// An annotated copy stands where its original stood.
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
			// A failure is reported as an end too, first.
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
		/** For the person: files that the end of the app has cost. */
		lostFiles,
		find,
		remove,
		takeBack,
		uploadAgain,
		/** Takes the picture's place at once, and for good when it has arrived. */
		annotate(copy: LocalFile, original: AddedFile | SavedAttachment) {
			originals.current.set(copy.uri, original);
			setAnnotatedImages([copy]);
		},
	};
}
