import type { IncomingMessage } from "node:http";
import { type Business, businessNamed, businessOfEmail } from "./business";
import { contextOfToken, tokenFromHeaders } from "./context";
import { HttpError } from "./errors";
import { BrokenConnection, runWithFault } from "./faults";
import { definitions } from "./features";
import { parseJson, readBody } from "./requestBody";
import { headersWithoutSecrets } from "./secrets";
import { readToken } from "./tokens";
import type { RestCall, RestHandler } from "./types";

/** The parameters of a path such as `/uploads/:business`; undefined if this isn't that path. */
function paramsOf(path: string, pathPattern: string): Record<string, string> | undefined {
	const names = pathPattern.split("/");
	const parts = path.split("/");
	if (names.length !== parts.length) return undefined;
	const params: Record<string, string> = {};
	for (const [index, name] of names.entries()) {
		const part = parts[index] ?? "";
		if (name.startsWith(":")) params[name.slice(1)] = decodeURIComponent(part);
		else if (name !== part) return undefined;
	}
	return params;
}

interface RestRoute {
	handler: RestHandler;
	params: Record<string, string>;
	/** Its name in the log and for faults: `POST /tokens`. */
	operation: string;
}

function findRoute(method: string, path: string): RestRoute | undefined {
	for (const [operation, handler] of Object.entries(definitions.rest())) {
		const [operationMethod, pathPattern = ""] = operation.split(" ");
		const params = operationMethod === method ? paramsOf(path, pathPattern) : undefined;
		if (params) return { handler, params, operation };
	}
	return undefined;
}

/**
 * The business that a call belongs to. It is found by the token, for files by the address, and before the
 * sign-in by the e-mail address.
 */
function businessOfCall({ context, body, params }: RestCall): Business | undefined {
	if (context) return context.business;
	if (params.business !== undefined) return businessNamed(params.business.slice(1));
	const refreshClaims = readToken(body.refresh_token, "refresh");
	if (refreshClaims) return businessNamed(refreshClaims.business);
	const email = body.login ?? body.email ?? body.auth_token ?? "";
	return businessOfEmail(String(email).replace(/^google:/, ""));
}

/** Carries out a request to one of the paths that the features define. */
export async function answerRest(url: URL, request: IncomingMessage): Promise<unknown> {
	const path = url.pathname.replace(/^\/api/, "");
	const route = findRoute(request.method ?? "GET", path);
	if (!route) throw new HttpError(404, { errors: { system: `Nothing at ${path}` } });
	const { handler, params, operation } = route;
	const token = tokenFromHeaders(request.headers);
	const headers = headersWithoutSecrets(request.headers);
	const call: RestCall = {
		body: {},
		query: url.searchParams,
		params,
		headers,
		token,
		context: contextOfToken(token, request.headers),
	};
	const isFile = params.business !== undefined;
	// An upload is interrupted before the file has been read completely.
	if (isFile && businessOfCall(call)?.takeFault(operation, "dropBefore"))
		throw new BrokenConnection();
	const rawBody = await readBody(request);
	const isCallOffer = request.headers["content-type"] === "application/sdp";
	if (isFile || isCallOffer) call.raw = rawBody;
	else call.body = parseJson(rawBody);
	const business = businessOfCall(call);
	business?.logRequest({ operation, kind: "rest", variables: call.body, headers });
	return runWithFault(business?.takeFault(operation), business, () => handler(call));
}
