import { Linking } from "react-native";

export interface GalleryPreviewRequest {
	images: readonly { path: string; thumbnailPath?: string }[];
	/** The picture to begin with. */
	startIndex?: number;
}

/** Opens pictures on the full screen. Until the viewer does, the phone shows them in its own way. */
export const useGalleryPreview = () => ({
	openGalleryPreview({ images, startIndex = 0 }: GalleryPreviewRequest): void {
		const path = images[startIndex]?.path ?? "";
		if (/^https?:/.test(path)) Linking.openURL(path).catch(() => undefined);
	},
});
