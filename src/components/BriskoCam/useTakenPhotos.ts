import { useEffect, useMemo, useState } from "react";
import { useGalleryPreview } from "@/components/GalleryPreview";
import { useLatest } from "@/utils/useLatest";
import type { PhotoAsset } from "./types";

/** The photos that were taken since the camera opened. `onPhotos` gets them after each change, oldest first. */
export function useTakenPhotos(onPhotos?: (photos: PhotoAsset[]) => void) {
	const { openGalleryPreview } = useGalleryPreview();
	/** Newest first. */
	const [photos, setPhotos] = useState<readonly PhotoAsset[]>([]);
	const photosInOrder = useMemo(() => [...photos].reverse(), [photos]);
	const latestOnPhotos = useLatest(onPhotos);
	useEffect(() => latestOnPhotos.current?.(photosInOrder), [photosInOrder]);

	const addPhoto = (photo: PhotoAsset) => setPhotos((earlierPhotos) => [photo, ...earlierPhotos]);
	/** Opens the viewer, where photos can be deleted and drawn on. */
	const previewPhotos = () =>
		openGalleryPreview({
			images: photos.map(({ uri, thumbnailUri = uri }) => ({
				path: uri,
				thumbnailPath: thumbnailUri,
			})),
			onDeletePress: (path) => setPhotos((all) => all.filter(({ uri }) => uri !== path)),
			onImageAnnotationResult: (path, annotatedPhoto) =>
				setPhotos((all) => all.map((photo) => (photo.uri === path ? annotatedPhoto : photo))),
			source: "BriskoCam",
		});
	return { photos, photosInOrder, addPhoto, previewPhotos };
}
