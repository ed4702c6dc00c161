import { forgetAccessToken, getAccessToken, ownerOf } from "@/modules/Authentication/tokens";
import { settings } from "@/platform/settings";
import { AuthenticatedWebSocket } from "@/platform/socket";
import { print } from "@/platform/telemetry";
import { isAppAway } from "@/utils/appState";
import { recordError } from "@/utils/logging";

export interface Subscription {
	/** Tells it apart from the others of this socket. */
	identifier: string;
	/** Sent once the service has accepted the subscription. */
	request: Record<string, unknown>;
	/** It is on its way to the service: at first, and again on each new socket. */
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

/** The service says something every three seconds, so a longer silence means a dead connection. */
const LONGEST_SILENCE = 10_000;
const LONGEST_PAUSE = 30_000;

/**
 * One socket that speaks the Action Cable protocol, and the subscriptions that run over it.
 *
 * | variable        | set by                            | cleared by               | always holds                                 |
 * | --------------- | --------------------------------- | ------------------------ | -------------------------------------------- |
 * | `subscriptions` | `subscribe`                       | `unsubscribe`, a refusal | outlive the socket, and run anew on the next |
 * | `connection`    | `connect`, before it has a token  | `disconnect`, a failure  | events of an earlier one change nothing      |
 * | `pause`         | a failure, if somebody listens    | `connect`, `disconnect`  | never runs beside a connection               |
 * | `hasMissedNews` | `disconnect`, if somebody listens | the next acceptance      | `onResume` runs once for each gap            |
 *
 * There is no socket without a token, and none while nobody looks at the app.
 */
export class Cable {
	private readonly subscriptions = new Map<string, Subscription>();
	private connection?: { socket?: WebSocket; token?: string; isWelcome?: boolean };
	private hasMissedNews = false;
	private failures = 0;
	private pause?: ReturnType<typeof setTimeout>;
	private silence?: ReturnType<typeof setTimeout>;

	/** `onResume` runs when subscriptions run again after news may have been missed. */
	constructor(
		private readonly address: string,
		private readonly onResume: () => void,
	) {}

	/** Opens the socket, unless there is one, with a token that is good now. */
	connect(): void {
		if (this.connection || isAppAway()) return;
		clearTimeout(this.pause);
		const connection: Cable["connection"] = {};
		this.connection = connection;
		const isCurrent = () => connection === this.connection;
		const fail = () => {
			if (isCurrent()) this.fail();
		};

		const open = (token: string | undefined) => {
			// The app may have left while the token was renewed.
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
				if (isCurrent()) this.receive(read(data));
			};
			socket.onerror = fail;
			socket.onclose = fail;
			this.expectNews();
		};
		getAccessToken().then(open).catch(fail);
	}

	disconnect(): void {
		clearTimeout(this.pause);
		clearTimeout(this.silence);
		const connection = this.connection;
		this.connection = undefined;
		if (this.subscriptions.size > 0) this.hasMissedNews = true;
		if (connection?.socket) log("closed");
		connection?.socket?.close();
	}

	/** Another person's socket would bring his news: the next subscription opens a new one. */
	disconnectUnlessOwnedBy(owner: string): void {
		const token = this.connection?.token;
		if (token && ownerOf(token) !== owner) this.disconnect();
	}

	subscribe(subscription: Subscription): void {
		this.subscriptions.set(subscription.identifier, subscription);
		if (this.connection?.isWelcome) this.ask(subscription);
		else this.connect();
	}

	unsubscribe({ identifier }: Subscription): void {
		if (!this.subscriptions.delete(identifier)) return;
		if (this.connection?.isWelcome) this.send("unsubscribe", identifier);
		if (this.subscriptions.size > 0) return;
		clearTimeout(this.pause);
		this.hasMissedNews = false;
	}

	private ask(subscription: Subscription): void {
		this.send("subscribe", subscription.identifier);
		subscription.onSent();
	}

	/** Tries again after growing pauses, with some chance in them: all phones lose a service at once. */
	private fail(): void {
		this.disconnect();
		if (this.subscriptions.size === 0) return;
		const longest = Math.min(LONGEST_PAUSE, 500 * 2 ** this.failures++);
		log(`failed, next try within ${longest} ms`);
		this.pause = setTimeout(() => this.connect(), longest * (0.5 + Math.random() / 2));
	}

	private expectNews(): void {
		clearTimeout(this.silence);
		this.silence = setTimeout(() => this.fail(), LONGEST_SILENCE);
	}

	private send(command: string, identifier: string, data?: object): void {
		log(command);
		this.connection?.socket?.send(
			JSON.stringify({ command, identifier, ...(data && { data: JSON.stringify(data) }) }),
		);
	}

	private receive({ type, identifier = "", message, reason }: Message): void {
		this.expectNews();
		if (type && type !== "ping") log(type);
		const subscription = this.subscriptions.get(identifier);
		switch (type) {
			case "welcome":
				if (this.connection) this.connection.isWelcome = true;
				for (const each of this.subscriptions.values()) this.ask(each);
				break;
			case "ping":
				// It has held for a while. A service that drops everybody at once isn't hurried.
				this.failures = 0;
				break;
			case "confirm_subscription":
				if (!subscription) break;
				this.send("message", identifier, subscription.request);
				if (this.hasMissedNews) this.onResume();
				this.hasMissedNews = false;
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

/** What stands between may say something of its own: that is passed over. */
function read(data: unknown): Message {
	try {
		return JSON.parse(String(data)) ?? {};
	} catch {
		return {};
	}
}

/** What happens on the socket, never what is said on it. */
const log =
	settings.ACTIONCABLE_CONSOLE_REPORTER_ENABLED === "true"
		? (event: string) => print(`Socket: ${event}`)
		: () => undefined;
