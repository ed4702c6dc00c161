import { createServer, type IncomingMessage, type Server, type ServerResponse } from "node:http";
import { setTimeout as wait } from "node:timers/promises";
import { gzipSync } from "node:zlib";
import { getOperationAST } from "graphql";
import {
	type Business,
	businessNamed,
	businessOfEmail,
	type Fault,
	headersWithoutSecrets,
} from "./business";
import { controlRequests } from "./control";
import { FileResponse, HttpError } from "./errors";
import { definitions } from "./features";
import { documentOf, type Operation, runOperation } from "./schema";
import { readToken, userOfClaims } from "./tokens";
import type { Context, Fields, RestCall, RestHandler } from "./types";

const isLoopback = (origin: string) =>
	/^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);

export const tokenFromHeaders = (headers: IncomingMessage["headers"]) =>
	(headers["x-api-access-token"] as string | undefined) ??
	headers.authorization?.replace(/^Bearer /, "");

export function contextOfToken(
	sent: string | undefined,
	headers: Fields = {},
): Context | undefined {
	const claims = readToken(sent, "access") ?? readToken(sent, "identity");
	const found = userOfClaims(claims);
	if (!claims || !found) return undefined;
	const { business, user: me } = found;
	const db = business.db.forUser(me);
	return { business, db, me, claims, now: business.now(), headers: headersWithoutSecrets(headers) };
}

/** Throw this to break the connection without a response. */
class Dropped extends Error {}

async function bodyOf(request: IncomingMessage): Promise<Buffer> {
	const pieces: Buffer[] = [];
	for await (const piece of request) pieces.push(piece as Buffer);
	return Buffer.concat(pieces);
}

const parsed = (text: string): Fields => {
	try {
		return text ? JSON.parse(text) : {};
	} catch {
		throw new HttpError(400, { errors: { system: "The body is not JSON" } });
	}
};

/**
 * Runs `work` with the fault that a test has requested: refuses it, delays it, or breaks the connection
 * before, during or after it.
 */
async function disturbed(
	fault: Fault | undefined,
	work: () => unknown,
	at?: Business,
): Promise<unknown> {
	switch (fault?.kind) {
		case undefined:
			return work();
		case "delay":
			await wait(fault.ms ?? 1000);
			return work();
		case "status":
			throw new HttpError(fault.status ?? 500, fault.body ?? { errors: {} });
		case "answer":
			return fault.body;
		case "errors":
			return { errors: fault.body ?? [{ message: "Something broke on purpose" }] };
		case "dropBefore":
			throw new Dropped();
		case "dropAfter":
			await work();
			throw new Dropped();
		case "cutOff":
			await work();
			at?.faults.unshift({ operation: "*", kind: "dropBefore" });
			throw new Dropped();
		case "dropDuring":
			wait(fault.takes ?? 8000, undefined, { ref: false })
				.then(work)
				.catch(() => undefined);
			await wait(fault.ms ?? 1000);
			throw new Dropped();
		case "errorAfter":
			await work();
			throw new HttpError(500, { errors: {} });
		case "userErrors":
			throw new HttpError(422, { errors: fault.userErrors });
	}
}

/** Without a sign-in, the business is named by the invitation code: `sms-nina+tag`. */
function invitedTo({ invitationCode, input }: Fields = {}): Business | undefined {
	const code = invitationCode ?? input?.invitationCode;
	return typeof code === "string" ? businessNamed(code.split("+")[1]) : undefined;
}

async function graphql(operation: Operation, request: IncomingMessage): Promise<unknown> {
	const document = documentOf(operation.query ?? "");
	if (Array.isArray(document)) return { errors: document };
	const definition = getOperationAST(document, operation.operationName);
	const roots = definition?.selectionSet.selections ?? [];
	const isOpen = roots.every(
		(r) => r.kind === "Field" && definitions.open().includes(r.name.value),
	);
	const headers = request.headers as Record<string, string>;
	const known = contextOfToken(tokenFromHeaders(headers), headers);
	if (!known && !isOpen) throw new HttpError(401, { errors: [{ message: "Not signed in" }] });
	const context =
		known ?? ({ headers: headersWithoutSecrets(headers), now: new Date() } as Context);
	const name = definition?.name?.value ?? "";
	const at = known?.business ?? invitedTo(operation.variables);
	at?.logRequest({
		operation: name,
		kind: definition?.operation ?? "query",
		variables: operation.variables ?? {},
		headers: context.headers,
		user: known?.me.email?.raw,
	});
	const fault = at?.takeFault(name);
	if (fault?.kind === "userErrors")
		return runOperation(operation, { ...context, requestedUserErrors: fault.userErrors });
	if (fault?.kind === "errorAfter") {
		await runOperation(operation, context);
		const fields = roots.flatMap((r) => (r.kind === "Field" ? [(r.alias ?? r.name).value] : []));
		const extensions = { code: "INTERNAL_SERVER_ERROR" };
		return {
			data: Object.fromEntries(fields.map((field) => [field, null])),
			errors: fields.map((field) => ({
				message: "Something broke after the work",
				path: [field, "userErrors"],
				extensions,
			})),
		};
	}
	return disturbed(fault, () => runOperation(operation, context), at);
}

/**
 * Finds a REST handler. Returns it with the path's parameters and with its name for the log and for faults:
 * `POST /tokens`.
 */
function restPath(
	method: string,
	path: string,
): [RestHandler, Record<string, string>, string] | undefined {
	for (const [pattern, handler] of Object.entries(definitions.rest())) {
		const [verb, wanted = ""] = pattern.split(" ");
		const names = wanted.split("/");
		const given = path.split("/");
		if (verb !== method || names.length !== given.length) continue;
		const params: Record<string, string> = {};
		const fits = names.every((name, at) => {
			if (!name.startsWith(":")) return name === given[at];
			params[name.slice(1)] = decodeURIComponent(given[at] ?? "");
			return true;
		});
		if (fits) return [handler, params, pattern];
	}
	return undefined;
}

/**
 * The business that a call belongs to. It is found by the token, for files by the address, and before the
 * sign-in by the e-mail address.
 */
function businessBehind({ context, body, params }: RestCall): Business | undefined {
	if (context) return context.business;
	if (params.business !== undefined) return businessNamed(params.business.slice(1));
	const refreshing = readToken(body.refresh_token, "refresh");
	if (refreshing) return businessNamed(refreshing.business);
	const email = body.login ?? body.email ?? body.auth_token ?? "";
	return businessOfEmail(String(email).replace(/^google:/, ""));
}

async function rest(url: URL, request: IncomingMessage) {
	const path = url.pathname.replace(/^\/api/, "");
	const found = restPath(request.method ?? "GET", path);
	if (!found) throw new HttpError(404, { errors: { system: `Nothing at ${path}` } });
	const [handler, params, operation] = found;
	const sent = tokenFromHeaders(request.headers);
	const headers = headersWithoutSecrets(request.headers);
	const context = contextOfToken(sent, request.headers);
	const call: RestCall = {
		body: {},
		query: url.searchParams,
		params,
		headers,
		token: sent,
		context,
	};
	const isFile = params.business !== undefined;
	// An upload is interrupted before the file has been read completely.
	if (isFile && businessBehind(call)?.takeFault(operation, "dropBefore")) throw new Dropped();
	const raw = await bodyOf(request);
	const isText = request.headers["content-type"] === "application/sdp";
	if (isFile || isText) call.raw = raw;
	else call.body = parsed(raw.toString());
	const at = businessBehind(call);
	at?.logRequest({ operation, kind: "rest", variables: call.body, headers });
	return disturbed(at?.takeFault(operation), () => handler(call), at);
}

async function answer(request: IncomingMessage): Promise<unknown> {
	const url = new URL(request.url ?? "/", "http://service");
	const body = async () => parsed((await bodyOf(request)).toString());
	if (url.pathname.startsWith("/control/")) {
		const action = controlRequests[url.pathname.slice("/control/".length)];
		if (!action) throw new HttpError(404, { error: `No control path ${url.pathname}` });
		return action({ business: "", ...(await body()) });
	}
	if (url.pathname !== "/api/graphql") return rest(url, request);
	const sent = await body();
	return Array.isArray(sent)
		? Promise.all(sent.map((operation) => graphql(operation, request)))
		: graphql(sent as Operation, request);
}

function allow(request: IncomingMessage, response: ServerResponse) {
	const { origin } = request.headers;
	if (!origin || !isLoopback(origin)) return;
	response.setHeader("Access-Control-Allow-Origin", origin);
	response.setHeader("Vary", "Origin");
	response.setHeader("Access-Control-Expose-Headers", "*");
	if (request.method !== "OPTIONS") return;
	response.setHeader("Access-Control-Allow-Methods", "GET, POST, PUT, DELETE");
	response.setHeader("Access-Control-Max-Age", "600");
	const wanted = request.headers["access-control-request-headers"];
	if (wanted) response.setHeader("Access-Control-Allow-Headers", wanted);
}

/**
 * Breaks the connection. A browser repeats a POST by itself if a kept-alive connection breaks before the
 * response, so that one tap would arrive twice. So a browser gets the start of a response that it isn't
 * allowed to read, and the request fails.
 */
function breakOff({ headers, socket }: IncomingMessage, response: ServerResponse) {
	if (!headers.origin) return socket.destroy();
	response.removeHeader("Access-Control-Allow-Origin");
	response.writeHead(200, { "Content-Length": 1 }).flushHeaders();
	return socket.destroySoon();
}

/** Sends the file, or the range that a player asks for. Without ranges nobody could skip ahead in a recording. */
function sendFile(
	{ type, bytes }: FileResponse,
	{ headers }: IncomingMessage,
	response: ServerResponse,
) {
	const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? "") ?? [];
	const shared = { "Content-Type": type, "Accept-Ranges": "bytes" };
	if (!from || Number(from) >= bytes.length) {
		response.writeHead(200, shared).end(bytes);
		return;
	}
	const last = Math.min(Number(to || bytes.length), bytes.length - 1);
	const range = `bytes ${from}-${last}/${bytes.length}`;
	response.writeHead(206, { ...shared, "Content-Range": range });
	response.end(bytes.subarray(Number(from), last + 1));
}

/**
 * Compresses responses for the app, as any service does. Responses to control requests aren't compressed:
 * tests fetch a hundred times as much data with them, and would have to wait.
 */
function sendText(text: string, { headers, url }: IncomingMessage, response: ServerResponse) {
	const isPacked =
		text.length > 1000 && url?.startsWith("/api/") && headers["accept-encoding"]?.includes("gzip");
	if (isPacked) response.setHeader("Content-Encoding", "gzip");
	response.end(isPacked ? gzipSync(text, { level: 1 }) : text);
}

export function createHttpServer(): Server {
	const server = createServer(async (request, response) => {
		const reply = (status: number, body: unknown) => {
			if (body instanceof FileResponse) return sendFile(body, request, response);
			response.setHeader("Content-Type", "application/json");
			response.statusCode = status;
			sendText(body === undefined ? "" : JSON.stringify(body), request, response);
		};
		allow(request, response);
		const { business: at } = contextOfToken(tokenFromHeaders(request.headers)) ?? {};
		// The business's time. The app compares it with the phone's clock.
		if (at) response.setHeader("Date", at.now().toUTCString());
		if (request.method === "OPTIONS") return reply(204, undefined);
		// Other sites could otherwise write here with a plain form post, which browsers send without a preflight
		// request.
		const { origin } = request.headers;
		if (origin && !isLoopback(origin)) return reply(403, { error: "Not from there" });
		try {
			reply(200, await answer(request));
		} catch (error) {
			if (error instanceof HttpError) return reply(error.status, error.body);
			if (error instanceof Dropped) return breakOff(request, response);
			console.error(error);
			reply(500, { errors: { system: String(error) } });
		}
	});
	// With the usual short time, a test that is busy for seconds would send a request on a connection that is
	// just being closed, and lose it.
	server.keepAliveTimeout = 120_000;
	return server;
}
