/** The stages of an upload. */
export enum StatusCode {
	Pending = 0,
	Started = 1,
	InProgress = 2,
	Completed = 3,
	Failed = 4,
}

/** A file that the phone is uploading or has uploaded. */
export interface UploadedFile {
	sourcePath: string;
	/** A small version, shown instead of the file. */
	thumbnailUrl?: string;
	name?: string;
	size?: number;
	/** From 0 to 1. */
	progress: number;
	status: StatusCode;
	type?: string;
	key?: string;
}

/** A file that the service has stored. */
export interface StoredFile {
	id?: string;
	url?: string | null;
	thumbnailUrl?: string | null;
	fileName?: string | null;
	fileSize?: number | null;
	contentType?: string | null;
}

/** A common format for both types of file. */
export interface ParsedFile {
	/** Only set for a file that the service has stored. */
	id?: string;
	source?: string;
	thumbnailUrl?: string;
	name?: string;
	size?: number;
	/** The service has stored the file. */
	external: boolean;
	progress: number;
	status: StatusCode;
	error: boolean;
	type: string;
	isMedia: boolean;
	showPreview: boolean;
	showFileTypeIndicator: boolean;
}

export interface Thumbnail {
	thumbnail?: string;
	error: boolean;
}

export type CreateThumbnail = (file: ParsedFile) => Promise<Thumbnail>;

export interface FormatFileProps<File extends UploadedFile | StoredFile> {
	file: File;
	accessibilityLabel?: string;
	accessibilityHint?: string;
	onTap?: (file: File) => void;
	onRemove?: () => void;
	/** The word for the file in the sheet's entries: "image" or "file". */
	bottomSheetOptionsSuffix?: string;
	styleInGrid?: boolean;
	testID?: string;
	showFileTypeIndicator?: boolean;
	createThumbnail?: CreateThumbnail;
	onPreviewPress?: (file: ParsedFile) => void;
}

export interface FormatFileThumbnailProps {
	file: UploadedFile | StoredFile;
	accessibilityLabel?: string;
	showFileTypeIndicator?: boolean;
	createThumbnail?: CreateThumbnail;
	size?: { width: number; height: number };
	testID?: string;
	onMediaLoadEnd?: () => void;
}
