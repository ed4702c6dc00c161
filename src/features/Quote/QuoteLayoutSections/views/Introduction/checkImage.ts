const validTypes = [
	"image/avif",
	"image/gif",
	"image/jpeg",
	"image/jpg",
	"image/png",
	"image/webp",
	"image/heic",
];
const MAX_MEGABYTES = 25;

export const checkImage = ({ type, size }: { type: string; size: number }) => ({
	invalidFileType: validTypes.includes(type)
		? undefined
		: { validTypes: validTypes.map((one) => one.split("/")[1]).join(", ") },
	invalidFileSize: size < MAX_MEGABYTES * 1024 * 1024 ? undefined : { maxFileSize: MAX_MEGABYTES },
});
