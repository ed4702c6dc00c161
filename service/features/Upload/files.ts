import type { Context } from "../../core/types";

/** The address for uploads. It contains the business's name, since uploads have no token. */
export const uploadUrl = ({ headers, business }: Context): string =>
	`http://${headers.host}/uploads/+${encodeURIComponent(business.key)}`;

/** The address of a stored file. A test can limit how long it is valid. */
export function fileUrl(key: string, context: Context): string {
	const url = `${uploadUrl(context)}/${encodeURIComponent(key)}`;
	const { fileLife } = context.business.settings;
	return fileLife ? `${url}?expires=${context.now.getTime() + fileLife * 1000}` : url;
}

/** The file that was uploaded to such an address. Its size is 0 if none has arrived. */
export function uploadedFile(url: string, { business }: Context) {
	const key = decodeURIComponent(new URL(url).pathname.split("/").at(-1) ?? "");
	const file = business.files.get(key);
	return {
		key,
		// A key ends in an id and the name.
		fileName: key.replace(/^.*?[0-9a-f]{12}-/, ""),
		contentType: file?.type ?? "application/octet-stream",
		fileSize: file?.bytes.length ?? 0,
	};
}
