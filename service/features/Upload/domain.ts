import { randomUUID } from "node:crypto";
import { businessNamed } from "../../core/business";
import { HttpError } from "../../core/errors";
import { FileResponse } from "../../core/fileResponse";
import { signatureOf } from "../../core/tokens";
import type { Context, Domain, RestCall } from "../../core/types";

/** The address for uploads. It contains the business's name, since uploads have no token. */
const target = ({ headers, business }: Context) =>
	`http://${headers.host}/uploads/+${encodeURIComponent(business.key)}`;
/** The address of a stored file. A test can limit how long it is valid. */
export function fileUrl(key: string, context: Context): string {
	const { fileLife } = context.business.settings;
	const end = fileLife ? `?expires=${context.now.getTime() + fileLife * 1000}` : "";
	return `${target(context)}/${encodeURIComponent(key)}${end}`;
}
/** The file that was uploaded to such an address. Its size is 0 if none has arrived. */
export function uploadedFile(url: string, { business }: Context) {
	const key = decodeURIComponent(new URL(url).pathname.split("/").at(-1) ?? "");
	const stored = business.files.get(key);
	return {
		key,
		fileName: key.replace(/^.*?[0-9a-f]{12}-/, ""),
		contentType: stored?.type ?? "application/octet-stream",
		fileSize: stored?.bytes.length ?? 0,
	};
}
/** The key contains the file's name as the user wrote it: "Invoice #12.pdf". */
const keyFor = (filename: string) => `${randomUUID()}-${filename.replace(/\//g, "_")}`;

export const query: Domain["query"] = {
	uploadAuthorization: ({ filename, contentType }, context) => {
		const key = keyFor(filename);
		const fields = {
			key,
			acl: "private",
			policy: "uploads",
			xAmzSignature: signatureOf(key),
			xAmzDate: context.now.toISOString().replace(/[-:]|\.\d+/g, ""),
			xAmzAlgorithm: "AWS4-HMAC-SHA256",
			xAmzCredential: "stand-in",
			contentType,
		};
		return { __typename: "UploadAuthorization", url: target(context), fields };
	},
};

export const mutation: Domain["mutation"] = {
	directUploadCreate: ({ input }, context) => {
		const fields = { name: input.filename, contentType: input.contentType };
		const upload = context.db.create("DirectUpload", fields);
		const key = `${upload.id.replace(/=/g, "")}-${keyFor(input.filename)}`;
		const directUpload = context.db.update(upload, {
			key,
			url: fileUrl(key, context),
			parameters: [
				{ name: "Content-Type", value: input.contentType },
				{ name: "Content-MD5", value: input.checksum },
				{ name: "x-upload-signature", value: signatureOf(key) },
			],
		});
		return { directUpload };
	},
	directUploadComplete: ({ directUploadId }, { db, business }) => {
		const directUpload = db.getOrThrow("DirectUpload", directUploadId);
		if (!business.files.has(directUpload.key)) throw new Error("The file has not arrived");
		return { directUpload };
	},
};

const storeOf = ({ params }: RestCall) => businessNamed((params.business ?? "").slice(1));
const filesOf = (call: RestCall) => storeOf(call).files;
const check = (key: string, signature: unknown) => {
	if (signature !== signatureOf(key)) throw new HttpError(403, { error: "SignatureDoesNotMatch" });
};

export const rest: Domain["rest"] = {
	/** Takes a form with the fields of the authorization, followed by the file. */
	"POST /uploads/:business": async (call) => {
		const type = call.headers["content-type"] ?? "";
		const body = new Response(new Uint8Array(call.raw ?? []), {
			headers: { "content-type": type },
		});
		const parts = (await body.formData()) as unknown as Iterable<[string, string | Blob]>;
		const form = new Map(parts);
		const file = form.get("file");
		const key = String(form.get("key"));
		check(key, form.get("x-amz-signature"));
		if (!(file instanceof Blob)) throw new HttpError(400, { error: "The form has no file" });
		const bytes = Buffer.from(await file.arrayBuffer());
		filesOf(call).set(key, { type: String(form.get("Content-Type")), bytes });
	},
	"PUT /uploads/:business/:key": (call) => {
		const key = call.params.key ?? "";
		check(key, call.headers["x-upload-signature"]);
		const type = call.headers["content-type"] ?? "application/octet-stream";
		filesOf(call).set(key, { type, bytes: call.raw ?? Buffer.alloc(0) });
	},
	"GET /uploads/:business/:key": (call) => {
		const end = call.query.get("expires");
		if (end && Number(end) < storeOf(call).now().getTime())
			throw new HttpError(403, { error: "Request has expired" });
		const file = filesOf(call).get(call.params.key ?? "");
		if (!file) throw new HttpError(404, { error: "NoSuchKey" });
		return new FileResponse(file.type, file.bytes);
	},
};
