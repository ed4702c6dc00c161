export { GalleryPreviewProvider } from "./GalleryPreviewProvider";
