/** The images that the service accepts for a quote's sections. */
export const IMAGE_TYPES = [
	"image/avif",
	"image/gif",
	"image/jpeg",
	"image/jpg",
	"image/png",
	"image/webp",
	"image/heic",
];
export const MAX_IMAGE_MEGABYTES = 25;
export const BYTES_PER_MEGABYTE = 1024 * 1024;
