import { ApolloLink } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { Observable } from "rxjs";
import { ownerOf } from "@/modules/Authentication/tokens";
import { createListeners } from "@/utils/listeners";
import { recordErrorLog } from "@/utils/logging";
import { ACCESS_TOKEN_HEADER, GRAPHQL_API_VERSION, WEBSOCKET_ENDPOINT } from "@/utils/service";
import { Cable, type Subscription } from "./cable";

interface SubscriptionMessage {
	result?: ApolloLink.Result;
	/** False if the service ends the subscription. */
	more: boolean;
}

/** Options in an operation's context. */
interface SubscriptionOptions {
	/** Called once the subscription is active. No event is missed from then on. */
	onListening?(): void;
	/** Fails when the service refuses the subscription, instead of subscribing again. */
	failsOnRefusal?: boolean;
}

/** The pauses before subscribing again after the service has ended a subscription. Each is twice the last. */
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 5 * 60_000;
/** How long to wait for a subscription's first message. The service sends it at once, even if there is no event. */
export const FIRST_MESSAGE = { TIMEOUT_MS: 15_000 };

let channelCount = 0;

/**
 * Runs each subscription in its own channel on the service's socket. If the service refuses, ignores or ends a
 * subscription, for example when it is updated, the link subscribes again. Listeners of `onResume` are then called,
 * as after a gap of the socket.
 */
export class ActionCableLink extends ApolloLink {
	protected readonly cable: Cable;
	private readonly resumeListeners = createListeners();

	constructor(address: string) {
		super();
		this.cable = new Cable(address, this.resumeListeners.notify);
	}

	/** Calls back when subscriptions run again after the socket was closed: events may have been missed. */
	onResume(listener: () => void): () => void {
		return this.resumeListeners.subscribe(listener);
	}

	override request(operation: ApolloLink.Operation) {
		const { query, variables, operationName } = operation;
		const { onListening, failsOnRefusal } = operation.getContext() as SubscriptionOptions;
		return new Observable<ApolloLink.Result>((observer) => {
			let unsubscribe: () => void;
			let timer: ReturnType<typeof setTimeout>;
			let pause = FIRST_PAUSE_MS;
			let messageTimeout = FIRST_MESSAGE.TIMEOUT_MS;
			let hasMissedEvents = false;
			const subscribeAgain = (wait = pause * (0.5 + Math.random() / 2)) => {
				unsubscribe();
				hasMissedEvents = true;
				clearTimeout(timer);
				timer = setTimeout(subscribe, wait);
				if (wait) pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
			};
			const subscribe = () => {
				let hasMessage = false;
				const subscription: Subscription = {
					identifier: JSON.stringify({
						channel: "GraphqlChannel",
						channelId: String(++channelCount),
					}),
					request: { action: "execute", query: print(query), variables, operationName },
					onSent() {
						hasMessage = false;
						clearTimeout(timer);
						// Without a pause: the subscription may be active although it wasn't confirmed, and events would be
						// missed.
						timer = setTimeout(() => {
							messageTimeout = Math.min(messageTimeout * 2, LONGEST_PAUSE_MS);
							subscribeAgain(0);
						}, messageTimeout);
					},
					onMessage: (message) => {
						clearTimeout(timer);
						const { result, more } = message as SubscriptionMessage;
						const isRefused = !hasMessage && result?.errors;
						hasMessage = true;
						const shouldSubscribeAgain = isRefused ? !failsOnRefusal : !more;
						if (shouldSubscribeAgain) return subscribeAgain();
						if (more) onListening?.();
						if (hasMissedEvents) this.resumeListeners.notify();
						hasMissedEvents = false;
						// If there is no event yet, the first message is empty.
						if (result && (result.errors || Object.keys(result.data ?? {}).length > 0)) {
							pause = FIRST_PAUSE_MS;
							observer.next(result);
						}
						if (!more) observer.complete();
					},
					onRefusal: () => {
						if (!failsOnRefusal) return subscribeAgain();
						observer.error(new Error("The service refused the subscription"));
					},
				};
				unsubscribe = () => this.cable.unsubscribe(subscription);
				this.cable.subscribe(subscription);
			};
			subscribe();
			return () => {
				clearTimeout(timer);
				unsubscribe();
			};
		});
	}
}

/** The subscriptions of the signed-in user, while the app is in the foreground. */
export class EncapsulatedAuthenticatedActionCableLink extends ActionCableLink {
	private hasSubscribed = false;

	override request(operation: ApolloLink.Operation) {
		const token = operation.getContext().headers?.[ACCESS_TOKEN_HEADER];
		this.hasSubscribed = true;
		if (token) this.cable.disconnectUnlessOwnedBy(ownerOf(token));
		else recordErrorLog("Missing Access token when initializing link from in the app.");
		return super.request(operation);
	}

	/** Opens the socket, if there has ever been a subscription. */
	tryConnect(): void {
		if (this.hasSubscribed) this.cable.connect();
	}

	disconnect(): void {
		this.cable.disconnect();
	}
}

export const createAuthenticatedActionCableLink = (url: string) =>
	new EncapsulatedAuthenticatedActionCableLink(url);

export const createActionCableLink = (baseUri: string) =>
	createAuthenticatedActionCableLink(
		`${baseUri}/${WEBSOCKET_ENDPOINT}&version=${GRAPHQL_API_VERSION}`,
	);
