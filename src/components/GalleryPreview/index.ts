export { GalleryPreviewProvider, useGalleryPreview } from "./GalleryPreviewProvider";
export { LazyGalleryPreview } from "./LazyGalleryPreview";
export type { GalleryPreviewRequest } from "./types";
export { useGalleryPreviewSetup } from "./useGalleryPreviewSetup";
