import { openExternalUrl } from "@/utils/openExternalUrl";

export interface GalleryPreviewRequest {
	images: readonly { path: string; thumbnailPath?: string }[];
	/** The picture to begin with. */
	startIndex?: number;
	/** Names the opener for analytics. */
	source?: string;
}

/** Opens pictures on the full screen. Until the viewer does, the phone shows them in its own way. */
export const useGalleryPreview = () => ({
	openGalleryPreview: ({ images, startIndex = 0 }: GalleryPreviewRequest): void =>
		void openExternalUrl({ url: images[startIndex]?.path }),
});
