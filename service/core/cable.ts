import type { IncomingMessage, Server } from "node:http";
import { type WebSocket, WebSocketServer } from "ws";
import { contextOfToken, tokenFromHeaders } from "./context";
import { definitions } from "./features";
import { documentOf, type Operation, runOperation } from "./schema";
import type { Context, Fields } from "./types";

const PING_INTERVAL_MS = 3000;

/** A subscription that the app has started over a socket. */
interface Subscription {
	/** The app's name for it, which each message repeats. */
	identifier: string;
	operation: Operation;
	/** Its only root field, which is also the name under which its payloads are published. */
	field: string;
}

/** A phone sends its token as a header. A browser can't, and sends it as a sub-protocol, which may start with `token.`. */
function tokenOfRequest({ headers }: IncomingMessage): string | undefined {
	const protocols = (headers["sec-websocket-protocol"] ?? "")
		.split(",")
		.map((protocol) => protocol.trim().replace(/^token\./, ""));
	const isToken = (protocol: string) => protocol.split(".").length === 3;
	return tokenFromHeaders(headers) ?? protocols.find(isToken);
}

function rootFieldOf({ query, operationName }: Operation): string | undefined {
	const document = documentOf(query);
	if (Array.isArray(document)) return undefined;
	for (const definition of document.definitions) {
		if (definition.kind !== "OperationDefinition") continue;
		if (definition.operation !== "subscription") continue;
		if (operationName && definition.name?.value !== operationName) continue;
		const [field] = definition.selectionSet.selections;
		return field?.kind === "Field" ? field.name.value : undefined;
	}
	return undefined;
}

/** A signed-in user's socket, with the subscriptions that run over it. */
class SubscriptionSocket {
	private subscriptions = new Map<string, Subscription>();

	constructor(
		private socket: WebSocket,
		private context: Context,
	) {}

	open() {
		const { socket } = this;
		const { business } = this.context;
		this.send({ type: "welcome" });
		const pings = setInterval(() => {
			this.send({ type: "ping", message: Math.floor(Date.now() / 1000) });
		}, PING_INTERVAL_MS);
		business.sockets.add(socket);
		business.subscribers.add(this.receivePayload);
		socket.on("close", () => {
			clearInterval(pings);
			business.sockets.delete(socket);
			business.subscribers.delete(this.receivePayload);
		});
		socket.on("error", () => socket.terminate());
		socket.on("message", (text) => {
			try {
				this.receiveMessage(JSON.parse(String(text)));
			} catch {
				socket.close();
			}
		});
	}

	private send(message: unknown) {
		this.socket.send(JSON.stringify(message));
	}

	private sendResult(identifier: string, result: unknown) {
		this.send({ identifier, message: { result, more: true } });
	}

	/** Tells the app that no more results follow. */
	private sendLastResult(identifier: string, result: unknown) {
		this.send({ identifier, message: { result, more: false } });
	}

	private receiveMessage({ command, identifier, data }: Fields) {
		switch (command) {
			case "subscribe":
				this.send({ identifier, type: "confirm_subscription" });
				break;
			case "unsubscribe":
				this.subscriptions.delete(identifier);
				break;
			case "message": {
				const { action, ...operation } = JSON.parse(data);
				if (action === "execute") this.startSubscription(identifier, operation);
			}
		}
	}

	private startSubscription(identifier: string, operation: Operation) {
		const { business, headers, me } = this.context;
		const field = rootFieldOf(operation);
		const name = operation.operationName ?? "";
		const variables = operation.variables ?? {};
		business.logRequest({
			operation: operation.operationName ?? field ?? "",
			kind: "subscription",
			variables,
			headers,
			user: me.email?.raw,
		});
		if (!field || business.takeFault(name, "errors")) {
			this.sendLastResult(identifier, { errors: [{ message: "Not a subscription" }] });
			return;
		}
		if (business.takeFault(name, "dropBefore")) return;
		const requestedResult = business.takeFault(name, "answer")?.body as Fields | undefined;
		const subscription = { identifier, operation, field };
		if (!requestedResult?.errors) this.subscriptions.set(identifier, subscription);
		if (requestedResult) {
			this.sendResult(identifier, requestedResult);
			return;
		}
		const greeting = definitions.greeting()[field]?.(variables);
		if (greeting) void this.sendPayload(subscription, greeting);
		else this.sendResult(identifier, { data: {} });
	}

	/** Called for all that is published in the business. */
	private receivePayload = async (field: string, payload: unknown) => {
		for (const subscription of this.subscriptions.values()) {
			if (subscription.field !== field) continue;
			const { identifier, operation } = subscription;
			if (this.context.business.takeFault(operation.operationName ?? "", "end")) {
				this.subscriptions.delete(identifier);
				this.sendLastResult(identifier, { data: null });
			} else await this.sendPayload(subscription, payload);
		}
	};

	private async sendPayload({ identifier, operation, field }: Subscription, payload: unknown) {
		const { business } = this.context;
		// A reset may have replaced the records since the socket was opened.
		const context = { ...this.context, db: business.db, now: business.now() };
		const result = await runOperation(operation, context, { [field]: payload });
		// If the payload doesn't concern a subscription, its only field is null, and nothing is sent.
		const isConcerned = Object.values(result.data ?? {})[0];
		if (result.errors || isConcerned) this.sendResult(identifier, result);
	}
}

function serveSocket(socket: WebSocket, request: IncomingMessage) {
	const context = contextOfToken(tokenOfRequest(request), request.headers);
	if (context) {
		new SubscriptionSocket(socket, context).open();
		return;
	}
	socket.send(JSON.stringify({ type: "disconnect", reason: "unauthorized", reconnect: false }));
	socket.close();
}

/** The Action Cable WebSocket at `/cable`, which carries the subscriptions. */
export function serveCable(server: Server) {
	const sockets = new WebSocketServer({
		noServer: true,
		handleProtocols: (offeredProtocols) =>
			offeredProtocols.has("actioncable-v1-json") ? "actioncable-v1-json" : false,
	});
	sockets.on("connection", serveSocket);
	server.on("upgrade", (request, stream, head) => {
		if (!request.url?.startsWith("/cable")) return stream.destroy();
		sockets.handleUpgrade(request, stream, head, (socket) =>
			sockets.emit("connection", socket, request),
		);
	});
}
