import type { IncomingMessage, Server } from "node:http";
import { type WebSocket, WebSocketServer } from "ws";
import type { Business } from "./business";
import { definitions } from "./features";
import { contextOfToken, tokenFromHeaders } from "./http";
import { documentOf, type Operation, runOperation } from "./schema";
import type { Fields } from "./types";

/** One running subscription of a socket. */
interface Channel {
	operation: Operation;
	field: string;
}

const parts = (header: string | string[] | undefined) =>
	String(header ?? "")
		.split(",")
		.map((part) => part.trim().replace(/^token\./, ""));

/** A phone sends its token as a header. A browser can't, and sends it as a sub-protocol starting with `token.`. */
const sentToken = ({ headers }: IncomingMessage) =>
	tokenFromHeaders(headers) ??
	parts(headers["sec-websocket-protocol"]).find((part) => part.split(".").length === 3);

/** The only root field of a subscription. It names the news that the subscription gets. */
function rootField({ query, operationName }: Operation): string | undefined {
	const document = documentOf(query);
	if (Array.isArray(document)) return undefined;
	for (const definition of document.definitions)
		if (
			definition.kind === "OperationDefinition" &&
			definition.operation === "subscription" &&
			(!operationName || definition.name?.value === operationName)
		) {
			const [first] = definition.selectionSet.selections;
			return first?.kind === "Field" ? first.name.value : undefined;
		}
	return undefined;
}

function serve(socket: WebSocket, request: IncomingMessage) {
	const known = contextOfToken(sentToken(request), request.headers);
	const send = (message: unknown) => socket.send(JSON.stringify(message));
	if (!known) {
		send({ type: "disconnect", reason: "unauthorized", reconnect: false });
		return socket.close();
	}
	const at: Business = known.business;
	const channels = new Map<string, Channel>();
	const result = (identifier: string, answer: unknown, more: boolean) =>
		send({ identifier, message: { result: answer, more } });

	const tell = async (identifier: string, { operation, field }: Channel, payload: unknown) => {
		const context = { ...known, db: at.db, now: at.now() };
		const answer = await runOperation(operation, context, { [field]: payload });
		// If the news doesn't concern a subscription, its only field is null, and nothing is sent.
		if (answer.errors || answer.data?.[Object.keys(answer.data)[0] ?? ""])
			result(identifier, answer, true);
	};
	const hear = async (field: string, payload: unknown) => {
		for (const [identifier, channel] of channels) {
			if (channel.field !== field) continue;
			if (at.takeFault(channel.operation.operationName ?? "", "end")) {
				channels.delete(identifier);
				result(identifier, { data: null }, false);
			} else await tell(identifier, channel, payload);
		}
	};
	const commands: Record<string, (identifier: string, data: string) => void> = {
		subscribe: (identifier) => send({ identifier, type: "confirm_subscription" }),
		unsubscribe: (identifier) => channels.delete(identifier),
		message: (identifier, data) => {
			const { action, ...operation } = JSON.parse(data);
			if (action !== "execute") return;
			const field = rootField(operation);
			at.logRequest({
				operation: operation.operationName ?? field ?? "",
				kind: "subscription",
				variables: operation.variables ?? {},
				headers: known.headers,
				user: known.me.email?.raw,
			});
			if (!field || at.takeFault(operation.operationName ?? "", "errors"))
				return result(identifier, { errors: [{ message: "Not a subscription" }] }, false);
			const name = operation.operationName ?? "";
			if (at.takeFault(name, "dropBefore")) return;
			const instead = at.takeFault(name, "answer")?.body as Fields | undefined;
			if (!instead?.errors) channels.set(identifier, { operation, field });
			if (instead) return result(identifier, instead, true);
			const greeting = definitions.greeting()[field]?.(operation.variables ?? {});
			if (greeting) void tell(identifier, { operation, field }, greeting);
			else result(identifier, { data: {} }, true);
		},
	};

	send({ type: "welcome" });
	const beat = setInterval(
		() => send({ type: "ping", message: Math.floor(Date.now() / 1000) }),
		3000,
	);
	at.sockets.add(socket);
	at.subscribers.add(hear);
	socket.on("close", () => {
		clearInterval(beat);
		at.sockets.delete(socket);
		at.subscribers.delete(hear);
	});
	socket.on("error", () => socket.terminate());
	socket.on("message", (text) => {
		try {
			const { command, identifier, data } = JSON.parse(String(text));
			commands[command]?.(identifier, data);
		} catch {
			socket.close();
		}
	});
}

/** The Action Cable WebSocket at `/cable`, which carries the subscriptions. */
export function serveCable(server: Server) {
	const sockets = new WebSocketServer({
		noServer: true,
		handleProtocols: (offered) =>
			offered.has("actioncable-v1-json") ? "actioncable-v1-json" : false,
	});
	sockets.on("connection", serve);
	server.on("upgrade", (request, stream, head) => {
		if (!request.url?.startsWith("/cable")) return stream.destroy();
		sockets.handleUpgrade(request, stream, head, (socket) =>
			sockets.emit("connection", socket, request),
		);
	});
}
