import type { LocalFile } from "@/platform/pictures";

export interface GalleryImage {
	/** A local path or a URL. */
	path: string;
	thumbnailPath?: string;
	/** For files that aren't pictures: they show an icon and this name. */
	name?: string;
	type?: string;
}

export interface GalleryPreviewRequest {
	images: readonly GalleryImage[];
	/** The picture to start with; the first one if this isn't in the list. */
	startIndex?: number;
	/** Without it, pictures can't be deleted. */
	onDeletePress?: (path: string) => void;
	/** Without it, pictures can't be annotated. */
	onImageAnnotationResult?: (path: string, copy: LocalFile) => void;
	onClose?: () => void;
	/** Identifies the opener in analytics. */
	source?: string;
}
