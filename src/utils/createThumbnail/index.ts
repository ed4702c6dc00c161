export { createThumbnail } from "./createThumbnail";
