import type { IncomingMessage } from "node:http";
import { HttpError } from "./errors";
import type { Fields } from "./types";

export async function readBody(request: IncomingMessage): Promise<Buffer> {
	const chunks: Buffer[] = [];
	for await (const chunk of request) chunks.push(chunk as Buffer);
	return Buffer.concat(chunks);
}

/** The content of a JSON body. One without content counts as an object without fields. */
export function parseJson(body: Buffer): Fields {
	const text = body.toString();
	if (!text) return {};
	try {
		return JSON.parse(text);
	} catch {
		throw new HttpError(400, { errors: { system: "The body is not JSON" } });
	}
}
