import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import { extname, join, posix } from "node:path";
import { promisify } from "node:util";
import { gzip } from "node:zlib";
import { addServiceAddress, listenForApp } from "./appServer.mjs";

const compress = promisify(gzip);

const contentTypes = {
	".css": "text/css",
	".html": "text/html; charset=utf-8",
	".ico": "image/x-icon",
	".jpg": "image/jpeg",
	".js": "text/javascript; charset=utf-8",
	".json": "application/json",
	".mp4": "video/mp4",
	".png": "image/png",
	".svg": "image/svg+xml",
	".ttf": "font/ttf",
	".wasm": "application/wasm",
};
const COMPRESSED_TYPE = /^(image\/(jpeg|png)|video)/;
/** The names of these files change with their content. */
const PERMANENT_FILE = /^\/(_expo|assets)\//;
const PAGE = "/index.html";

/** The bytes that a header such as "bytes=0-1", "bytes=500-" or "bytes=-500" asks for. */
function readRange(header, size) {
	const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? [];
	const end = size - 1;
	if (first) return { firstByte: Number(first), lastByte: last ? Math.min(last, end) : end };
	if (last) return { firstByte: Math.max(0, size - last), lastByte: end };
	return undefined;
}

function sendRange(response, { firstByte, lastByte }, { body, headers }) {
	if (firstByte > lastByte) {
		response.writeHead(416, { "Content-Range": `bytes */${body.length}` }).end();
		return;
	}
	const contentRange = `bytes ${firstByte}-${lastByte}/${body.length}`;
	response.writeHead(206, { ...headers, "Content-Range": contentRange });
	response.end(body.subarray(firstByte, lastByte + 1));
}

/** Serves a finished build: compressed files, and the page itself for every address of the app. */
export async function serveFolder(folder, service) {
	async function loadFile(path) {
		const type = contentTypes[extname(path)] ?? "application/octet-stream";
		let body = await readFile(join(folder, path));
		if (path === PAGE) body = Buffer.from(addServiceAddress(String(body), service));
		const gzippedBody = COMPRESSED_TYPE.test(type) ? undefined : await compress(body);
		return { type, body, gzippedBody };
	}
	const filePromises = new Map();
	function loadFileOnce(path) {
		if (!filePromises.has(path)) filePromises.set(path, loadFile(path));
		return filePromises.get(path);
	}

	async function respond(request, response) {
		const { pathname } = new URL(request.url, "http://app");
		// An absolute path keeps nothing of "..", so it can't leave the folder.
		const path = posix.normalize(`/${decodeURIComponent(pathname)}`);
		const { type, body, gzippedBody } = await loadFileOnce(extname(path) ? path : PAGE);
		const headers = {
			"Content-Type": type,
			"Cache-Control": PERMANENT_FILE.test(path)
				? "public, max-age=31536000, immutable"
				: "no-cache",
			Vary: "Accept-Encoding",
		};
		if (gzippedBody && /\bgzip\b/.test(request.headers["accept-encoding"])) {
			response.writeHead(200, { ...headers, "Content-Encoding": "gzip" }).end(gzippedBody);
			return;
		}
		// Safari plays films only from a server that sends parts of them.
		const range = gzippedBody ? undefined : readRange(request.headers.range, body.length);
		if (range) sendRange(response, range, { body, headers });
		else response.writeHead(200, headers).end(body);
	}
	const server = createServer((request, response) => {
		respond(request, response).catch(() =>
			response.writeHead(404, { "Content-Type": "text/plain" }).end("Not found"),
		);
	});
	return listenForApp(server);
}
