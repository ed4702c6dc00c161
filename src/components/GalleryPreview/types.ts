import type { LocalFile } from "@/platform/pictures";

export interface GalleryImage {
	/** Of the phone or the service. */
	path: string;
	thumbnailPath?: string;
	/** What isn't a picture shows its icon and name, and opens outside. */
	name?: string;
	type?: string;
}

export interface GalleryPreviewRequest {
	images: readonly GalleryImage[];
	/** The picture to begin with; outside the list it is the first. */
	startIndex?: number;
	/** Without it nothing can be deleted. */
	onDeletePress?: (path: string) => void;
	/** Without it nothing can be annotated. */
	onImageAnnotationResult?: (path: string, copy: LocalFile) => void;
	onClose?: () => void;
	/** Names the opener for analytics. */
	source?: string;
}
