export { GalleryPreviewProvider, useGalleryPreview } from "./GalleryPreviewProvider";
export { LazyGalleryPreview } from "./LazyGalleryPreview";
export { useGalleryPreviewSetup } from "./useGalleryPreviewSetup";
export { useOpenInOtherApp } from "./useOpenInOtherApp";
