import { forgetAccessToken, getAccessToken, ownerOf } from "@/modules/Authentication/tokens";
import { settings } from "@/platform/settings";
import { AuthenticatedWebSocket } from "@/platform/socket";
import { print } from "@/platform/telemetry";
import { isAppInBackground } from "@/utils/appState";
import { recordError } from "@/utils/logging";

export interface Subscription {
	/** Unique among the subscriptions of this socket. */
	identifier: string;
	/** Sent once the service has accepted the subscription. */
	request: Record<string, unknown>;
	/** Called when the subscription is sent: at first, and again on each new socket. */
	onSent(): void;
	onMessage(message: unknown): void;
	onRefusal(): void;
}

interface Message {
	type?: string;
	identifier?: string;
	message?: unknown;
	reason?: string;
}

/** The service sends a message every three seconds, so a longer silence means a dead connection. */
const LONGEST_SILENCE_MS = 10_000;
/** The pause after the first failure. It doubles with each further one. */
const FIRST_PAUSE_MS = 500;
const LONGEST_PAUSE_MS = 30_000;

/**
 * One socket that speaks the Action Cable protocol, and the subscriptions that run over it.
 *
 * | variable          | set by                           | cleared by               | always holds                                 |
 * | ----------------- | -------------------------------- | ------------------------ | -------------------------------------------- |
 * | `subscriptions`   | `subscribe`                      | `unsubscribe`, a refusal | outlive the socket, and run anew on the next |
 * | `connection`      | `connect`, before it has a token | `disconnect`, a failure  | events of an earlier one change nothing      |
 * | `reconnectTimer`  | a failure, with subscriptions    | `connect`, `disconnect`  | never runs beside a connection               |
 * | `hasMissedEvents` | `disconnect`, with subscriptions | the next acceptance      | `onResume` runs once for each gap            |
 *
 * There is no socket without a token, and none while the app is in the background.
 */
export class Cable {
	private readonly subscriptions = new Map<string, Subscription>();
	private connection?: { socket?: WebSocket; token?: string; isWelcome?: boolean };
	private hasMissedEvents = false;
	private failureCount = 0;
	private reconnectTimer?: ReturnType<typeof setTimeout>;
	private silenceTimer?: ReturnType<typeof setTimeout>;

	/** `onResume` is called when subscriptions run again after events may have been missed. */
	constructor(
		private readonly address: string,
		private readonly onResume: () => void,
	) {}

	/** Opens the socket with a valid token, unless it is open or being opened. */
	connect(): void {
		if (this.connection || isAppInBackground()) return;
		clearTimeout(this.reconnectTimer);
		const connection: Cable["connection"] = {};
		this.connection = connection;
		const isCurrent = () => connection === this.connection;
		const fail = () => {
			if (isCurrent()) this.fail();
		};

		const open = (token: string | undefined) => {
			// The app may have gone to the background while the token was renewed.
			if (!isCurrent()) return;
			if (!token) return fail();
			connection.token = token;
			const socket = new AuthenticatedWebSocket(this.address, ["actioncable-v1-json"], token);
			connection.socket = socket;
			socket.onopen = () => {
				// Android can't close a socket that is still opening.
				if (!isCurrent()) socket.close();
			};
			socket.onmessage = ({ data }) => {
				if (isCurrent()) this.receive(parseMessage(data));
			};
			socket.onerror = fail;
			socket.onclose = fail;
			this.restartSilenceTimer();
		};
		getAccessToken().then(open).catch(fail);
	}

	disconnect(): void {
		clearTimeout(this.reconnectTimer);
		clearTimeout(this.silenceTimer);
		const connection = this.connection;
		this.connection = undefined;
		if (this.subscriptions.size > 0) this.hasMissedEvents = true;
		if (connection?.socket) log("closed");
		connection?.socket?.close();
	}

	/** Closes another user's socket, which would deliver that user's events. The next subscription opens a new one. */
	disconnectUnlessOwnedBy(owner: string): void {
		const token = this.connection?.token;
		if (token && ownerOf(token) !== owner) this.disconnect();
	}

	subscribe(subscription: Subscription): void {
		this.subscriptions.set(subscription.identifier, subscription);
		if (this.connection?.isWelcome) this.sendSubscription(subscription);
		else this.connect();
	}

	unsubscribe({ identifier }: Subscription): void {
		if (!this.subscriptions.delete(identifier)) return;
		if (this.connection?.isWelcome) this.send("unsubscribe", identifier);
		if (this.subscriptions.size > 0) return;
		clearTimeout(this.reconnectTimer);
		this.hasMissedEvents = false;
	}

	private sendSubscription(subscription: Subscription): void {
		this.send("subscribe", subscription.identifier);
		subscription.onSent();
	}

	/** Reconnects with exponential backoff and jitter, since all phones lose the service at the same moment. */
	private fail(): void {
		this.disconnect();
		if (this.subscriptions.size === 0) return;
		const longestPause = Math.min(LONGEST_PAUSE_MS, FIRST_PAUSE_MS * 2 ** this.failureCount++);
		log(`failed, next try within ${longestPause} ms`);
		this.reconnectTimer = setTimeout(
			() => this.connect(),
			longestPause * (0.5 + Math.random() / 2),
		);
	}

	private restartSilenceTimer(): void {
		clearTimeout(this.silenceTimer);
		this.silenceTimer = setTimeout(() => this.fail(), LONGEST_SILENCE_MS);
	}

	private send(command: string, identifier: string, data?: object): void {
		log(command);
		this.connection?.socket?.send(
			JSON.stringify({ command, identifier, ...(data && { data: JSON.stringify(data) }) }),
		);
	}

	private receive({ type, identifier = "", message, reason }: Message): void {
		this.restartSilenceTimer();
		if (type && type !== "ping") log(type);
		const subscription = this.subscriptions.get(identifier);
		switch (type) {
			case "welcome":
				if (this.connection) this.connection.isWelcome = true;
				for (const each of this.subscriptions.values()) this.sendSubscription(each);
				break;
			case "ping":
				// The connection has lasted for a while, so the backoff is reset. A reset right after connecting would put
				// load on a service that keeps closing connections.
				this.failureCount = 0;
				break;
			case "confirm_subscription":
				if (!subscription) break;
				this.send("message", identifier, subscription.request);
				if (this.hasMissedEvents) this.onResume();
				this.hasMissedEvents = false;
				break;
			case "reject_subscription":
				this.subscriptions.delete(identifier);
				subscription?.onRefusal();
				break;
			case "disconnect":
				if (reason === "unauthorized" && this.connection?.token)
					forgetAccessToken(this.connection.token).catch(recordError);
				this.fail();
				break;
			default:
				subscription?.onMessage(message);
		}
	}
}

/** Ignores messages that aren't JSON: a proxy may send something of its own. */
function parseMessage(data: unknown): Message {
	try {
		return JSON.parse(String(data)) ?? {};
	} catch {
		return {};
	}
}

/** Logs the events of the socket, but never their content. */
const log =
	settings.ACTIONCABLE_CONSOLE_REPORTER_ENABLED === "true"
		? (event: string) => print(`Socket: ${event}`)
		: () => undefined;
