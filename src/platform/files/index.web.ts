import type { LocalFile } from "../pictures/types";
import { send } from "./request";
import { shownFile } from "./shownFile";
import type { Files, MediaKind } from "./types";

const accepted: Record<MediaKind, string> = {
	photo: "image/*",
	video: "video/*",
	mixed: "image/*,video/*",
};

interface Choice {
	accept?: string;
	multiple?: boolean;
	/** Phones open their camera; other machines offer their files. */
	capture?: boolean;
}

/** The browser's own picker; an empty list if it was closed without a choice. */
const choose = ({ accept = "", multiple = false, capture }: Choice) =>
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

const respond = (assets: LocalFile[]) => (assets.length ? { assets } : { didCancel: true });

async function offer(file: File): Promise<void> {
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
	takeWithCamera: async (kind) => respond(await choose({ accept: accepted[kind], capture: true })),
	// The browser can't limit the number of files.
	chooseMedia: async (kind, limit) =>
		respond(await choose({ accept: accepted[kind], multiple: limit > 1 })),
	chooseDocuments: choose,

	async md5({ uri, file }) {
		const { ArrayBuffer: Md5 } = await import("spark-md5");
		const content = file ?? (await (await fetch(uri)).blob());
		const hash = new Md5();
		const piece = 4 * 1024 * 1024;
		for (let from = 0; from < content.size; from += piece)
			hash.append(await content.slice(from, from + piece).arrayBuffer());
		return btoa(hash.end(true));
	},

	async find(uri) {
		const answer = await fetch(uri).catch(() => undefined);
		return answer?.ok ? { uri, file: await answer.blob() } : undefined;
	},
	send,
	view: async (uri, type) => shownFile.show({ uri, type }),

	async share(uri, type, mayOpen) {
		const answer = await fetch(uri);
		if (!answer.ok) throw new Error(`The file answered ${answer.status}`);
		const content = await answer.blob();
		const name = `Brisko.${type.split("/")[1]?.replace("jpeg", "jpg")}`;
		const file = new File([content], name, { type });
		if (mayOpen()) await offer(file);
	},
	mailText: ({ name, text }) => offer(new File([text], name, { type: "text/plain" })),
};

export { type ShownFile, shownFile } from "./shownFile";
export type { FileToSend, MediaKind, PickerResponse } from "./types";
