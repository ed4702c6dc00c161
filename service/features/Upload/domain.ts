import { randomUUID } from "node:crypto";
import { type Business, businessNamed } from "../../core/business";
import { HttpError } from "../../core/errors";
import { FileResponse } from "../../core/fileResponse";
import { signatureOf } from "../../core/tokens";
import type { Domain, RestCall } from "../../core/types";
import { fileUrl, uploadUrl } from "./files";

/** The key contains the file's name as the user wrote it: "Invoice #12.pdf". */
const newKeyFor = (filename: string): string => `${randomUUID()}-${filename.replace(/\//g, "_")}`;

export const query: Domain["query"] = {
	uploadAuthorization: ({ filename, contentType }, context) => {
		const key = newKeyFor(filename);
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
		return { __typename: "UploadAuthorization", url: uploadUrl(context), fields };
	},
};

export const mutation: Domain["mutation"] = {
	directUploadCreate: ({ input }, context) => {
		const upload = context.db.create("DirectUpload", {
			name: input.filename,
			contentType: input.contentType,
		});
		const key = `${upload.id.replace(/=/g, "")}-${newKeyFor(input.filename)}`;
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

/** The business in an upload's address. */
const businessOf = ({ params }: RestCall): Business => businessNamed(params.business?.slice(1));

function checkSignature(key: string, signature: unknown): void {
	if (signature !== signatureOf(key)) throw new HttpError(403, { error: "SignatureDoesNotMatch" });
}

async function parseForm({ headers, raw }: RestCall): Promise<Map<string, string | Blob>> {
	const response = new Response(new Uint8Array(raw ?? []), {
		headers: { "content-type": headers["content-type"] ?? "" },
	});
	// The types of Node.js don't say that a form can be iterated.
	const entries = (await response.formData()) as unknown as Iterable<[string, string | Blob]>;
	return new Map(entries);
}

export const rest: Domain["rest"] = {
	/** Takes a form with the fields of the authorization, followed by the file. */
	"POST /uploads/:business": async (call) => {
		const form = await parseForm(call);
		const file = form.get("file");
		const key = String(form.get("key"));
		checkSignature(key, form.get("x-amz-signature"));
		if (!(file instanceof Blob)) throw new HttpError(400, { error: "The form has no file" });
		const bytes = Buffer.from(await file.arrayBuffer());
		businessOf(call).files.set(key, { type: String(form.get("Content-Type")), bytes });
	},
	"PUT /uploads/:business/:key": (call) => {
		const { headers, params, raw } = call;
		const key = params.key ?? "";
		checkSignature(key, headers["x-upload-signature"]);
		const type = headers["content-type"] ?? "application/octet-stream";
		businessOf(call).files.set(key, { type, bytes: raw ?? Buffer.alloc(0) });
	},
	"GET /uploads/:business/:key": (call) => {
		const business = businessOf(call);
		const expiresAt = call.query.get("expires");
		if (expiresAt && Number(expiresAt) < business.now().getTime())
			throw new HttpError(403, { error: "Request has expired" });
		const file = business.files.get(call.params.key ?? "");
		if (!file) throw new HttpError(404, { error: "NoSuchKey" });
		return new FileResponse(file.type, file.bytes);
	},
};
