export { GalleryPreviewProvider } from "./GalleryPreviewProvider";
export { type GalleryPreviewRequest, useGalleryPreview } from "./useGalleryPreview";
