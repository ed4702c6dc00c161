import type { LocalFile } from "../pictures/types";
import { readFile } from "./readFile.web";
import { send } from "./sendInRequest";
import type { Files, MediaKind } from "./types";
import { viewedFile } from "./viewedFile";

const acceptedTypes: Record<MediaKind, string> = {
	photo: "image/*",
	video: "video/*",
	mixed: "image/*,video/*",
};

interface PickerOptions {
	accept?: string;
	multiple?: boolean;
	/** Phones open their camera; other machines offer their files. */
	capture?: boolean;
}

/** The browser's own picker; an empty list if it was closed without a choice. */
const openPicker = ({ accept = "", multiple = false, capture }: PickerOptions) =>
	new Promise<LocalFile[]>((resolve) => {
		const input = document.createElement("input");
		input.type = "file";
		input.accept = accept;
		input.multiple = multiple;
		if (capture) input.capture = "environment";
		input.onchange = () => resolve([...(input.files ?? [])].map(toLocalFile));
		input.oncancel = () => resolve([]);
		input.click();
	});

const toLocalFile = (file: File): LocalFile => ({
	uri: URL.createObjectURL(file),
	fileName: file.name,
	type: file.type || "application/octet-stream",
	fileSize: file.size,
	file,
});

/** A file is read in parts, so that a long video needn't fit into memory. */
const MD5_CHUNK_BYTES = 4 * 1024 * 1024;

const toPickerResponse = (assets: LocalFile[]) =>
	assets.length ? { assets } : { didCancel: true };

async function shareOrDownload(file: File): Promise<void> {
	if (navigator.canShare?.({ files: [file] })) {
		// Closing the sheet is no failure.
		await navigator.share({ files: [file] }).catch(() => undefined);
		return;
	}
	const link = document.createElement("a");
	link.href = URL.createObjectURL(file);
	link.download = file.name;
	link.click();
	URL.revokeObjectURL(link.href);
}

export const files: Files = {
	takeWithCamera: async (kind) =>
		toPickerResponse(await openPicker({ accept: acceptedTypes[kind], capture: true })),
	// The browser can't limit the number of files.
	chooseMedia: async (kind, limit) =>
		toPickerResponse(await openPicker({ accept: acceptedTypes[kind], multiple: limit > 1 })),
	chooseDocuments: openPicker,

	async md5({ uri, file }) {
		const { ArrayBuffer: Md5 } = await import("spark-md5");
		const content = file ?? (await readFile(uri));
		const hash = new Md5();
		for (let offset = 0; offset < content.size; offset += MD5_CHUNK_BYTES) {
			const chunk = content.slice(offset, offset + MD5_CHUNK_BYTES);
			hash.append(await chunk.arrayBuffer());
		}
		return btoa(hash.end(true));
	},

	async find(uri) {
		const response = await fetch(uri).catch(() => undefined);
		return response?.ok ? { uri, file: await response.blob() } : undefined;
	},
	send,
	view: async (uri, type) => viewedFile.show({ uri, type }),

	async share(uri, type, mayOpen) {
		const response = await fetch(uri);
		if (!response.ok) throw new Error(`The file answered ${response.status}`);
		const content = await response.blob();
		const name = `Brisko.${type.split("/")[1]?.replace("jpeg", "jpg")}`;
		const file = new File([content], name, { type });
		if (mayOpen()) await shareOrDownload(file);
	},
	mailText: ({ name, text }) => shareOrDownload(new File([text], name, { type: "text/plain" })),
};

export type { FileToSend, MediaKind, PickerResponse } from "./types";
export { type ViewedFile, viewedFile } from "./viewedFile";
