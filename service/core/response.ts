import type { IncomingMessage, ServerResponse } from "node:http";
import { gzipSync } from "node:zlib";
import { FileResponse } from "./fileResponse";

/** Sends the file, or the range that a player asks for. Without ranges nobody could skip ahead in a recording. */
function sendFile(
	{ type, bytes }: FileResponse,
	{ headers }: IncomingMessage,
	response: ServerResponse,
) {
	const [, start, end] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? "") ?? [];
	const fileHeaders = { "Content-Type": type, "Accept-Ranges": "bytes" };
	if (!start || Number(start) >= bytes.length) {
		response.writeHead(200, fileHeaders).end(bytes);
		return;
	}
	const lastByte = Math.min(Number(end || bytes.length), bytes.length - 1);
	const range = `bytes ${start}-${lastByte}/${bytes.length}`;
	response.writeHead(206, { ...fileHeaders, "Content-Range": range });
	response.end(bytes.subarray(Number(start), lastByte + 1));
}

/**
 * Compresses responses for the app, as any service does. Responses to control requests aren't compressed:
 * tests fetch a hundred times as much data with them, and would have to wait.
 */
function sendText(text: string, { headers, url }: IncomingMessage, response: ServerResponse) {
	const acceptsGzip = headers["accept-encoding"]?.includes("gzip");
	if (text.length <= 1000 || !url?.startsWith("/api/") || !acceptsGzip) {
		response.end(text);
		return;
	}
	response.setHeader("Content-Encoding", "gzip");
	response.end(gzipSync(text, { level: 1 }));
}

/** Responds with a file, or with a value as JSON. */
export function sendResponse(
	request: IncomingMessage,
	response: ServerResponse,
	status: number,
	body: unknown,
) {
	if (body instanceof FileResponse) {
		sendFile(body, request, response);
		return;
	}
	response.setHeader("Content-Type", "application/json");
	response.statusCode = status;
	sendText(body === undefined ? "" : JSON.stringify(body), request, response);
}

/**
 * Breaks the connection. A browser repeats a POST by itself if a kept-alive connection breaks before the
 * response, so that one tap would arrive twice. So a browser gets the start of a response that it isn't
 * allowed to read, and the request fails.
 */
export function breakConnection({ headers, socket }: IncomingMessage, response: ServerResponse) {
	if (!headers.origin) {
		socket.destroy();
		return;
	}
	response.removeHeader("Access-Control-Allow-Origin");
	response.writeHead(200, { "Content-Length": 1 }).flushHeaders();
	socket.destroySoon();
}
