import type { IconName } from "@/tessaline";
import type { GalleryImage } from "./types";

/** The service's URLs have a signature after the name. */
const endingOf = (address: string): string =>
	/\.(\w+)$/.exec(address.split(/[?#]/)[0] ?? "")?.[1]?.toLowerCase() ?? "";

const notPictures = /^(pdf|docx?|xlsx?|pptx?|csv|txt|rtf|zip|mp3|m4a|wav|mp4|mov|3gpp?|webm|avi)$/;

export const isPicture = ({ type, name = "", path }: GalleryImage): boolean =>
	type ? type.includes("image") : !notPictures.test(endingOf(name) || endingOf(path));

const icons: [name: IconName, kinds: RegExp][] = [
	["video", /video|\.(mp4|mov|webm|avi|3gpp?)$/i],
	["pdf", /pdf/i],
	["word", /word|\.docx?$/i],
	["excel", /excel|sheet|\.xlsx?$/i],
];
export const iconOf = ({ type = "", name, path }: GalleryImage): IconName =>
	icons.find(([, kinds]) => kinds.test(`${type} ${name ?? path}`))?.[0] ?? "file";

/** The type for the share sheet. */
export function getMimeTypeFromUrl(address: string): string {
	const lower = address.toLowerCase();
	const known = ["png", "gif", "webp"].find((ending) => lower.includes(`.${ending}`));
	return `image/${known ?? "jpeg"}`;
}
