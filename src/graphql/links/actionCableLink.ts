import { ApolloLink } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { Observable } from "rxjs";
import { ownerOf } from "@/modules/Authentication/tokens";
import { createListeners } from "@/utils/listeners";
import { recordErrorLog } from "@/utils/logging";
import { ACCESS_TOKEN_HEADER, GRAPHQL_API_VERSION, WEBSOCKET_ENDPOINT } from "@/utils/service";
import { Cable, type Subscription } from "./cable";

interface Answer {
	result?: ApolloLink.Result;
	/** The service ends the subscription with false. */
	more: boolean;
}

/** What an operation's context may hold. */
interface Wishes {
	/** Runs once the service listens: whatever happens from then on is told. */
	onListening?(): void;
	/** Hears that the service has ended the subscription, in place of a new one. */
	hearsOfEnd?: boolean;
}

/** Before a subscription that the service has ended is made anew: each pause is twice as long. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 5 * 60_000;
/** The first answer to a subscription comes at once, if only to say that it runs. */
export const FIRST_ANSWER = { PATIENCE: 15_000 };

let channels = 0;

/**
 * Turns each subscription into a channel of its own on the service's socket. One that the service refuses, passes over
 * or ends, as it does when it is renewed, is made anew; what it missed meanwhile is told as after a gap of the socket.
 */
export class ActionCableLink extends ApolloLink {
	protected readonly cable: Cable;
	private readonly resumed = createListeners();

	constructor(address: string) {
		super();
		this.cable = new Cable(address, this.resumed.tell);
	}

	/** Calls back when subscriptions run again after the socket was closed: news may have been missed. */
	onResume(listener: () => void): () => void {
		return this.resumed.listen(listener);
	}

	override request(operation: ApolloLink.Operation) {
		const { query, variables, operationName } = operation;
		const { onListening, hearsOfEnd } = operation.getContext() as Wishes;
		return new Observable<ApolloLink.Result>((observer) => {
			let end: () => void;
			let timer: ReturnType<typeof setTimeout>;
			let pause = FIRST_PAUSE;
			let patience = FIRST_ANSWER.PATIENCE;
			let hasMissedNews = false;
			const listenAgain = (wait = pause * (0.5 + Math.random() / 2)) => {
				end();
				hasMissedNews = true;
				clearTimeout(timer);
				timer = setTimeout(listen, wait);
				if (wait) pause = Math.min(pause * 2, LONGEST_PAUSE);
			};
			const listen = () => {
				let isAnswered = false;
				const subscription: Subscription = {
					identifier: JSON.stringify({ channel: "GraphqlChannel", channelId: String(++channels) }),
					request: { action: "execute", query: print(query), variables, operationName },
					onSent() {
						isAnswered = false;
						clearTimeout(timer);
						// Without a pause: one that isn't answered may tell news all the same.
						timer = setTimeout(() => {
							patience = Math.min(patience * 2, LONGEST_PAUSE);
							listenAgain(0);
						}, patience);
					},
					onMessage: (message) => {
						clearTimeout(timer);
						const { result, more } = message as Answer;
						const isRefused = !isAnswered && result?.errors;
						isAnswered = true;
						if ((!more || isRefused) && !hearsOfEnd) return listenAgain();
						if (more) onListening?.();
						if (hasMissedNews) this.resumed.tell();
						hasMissedNews = false;
						// The first answer of a subscription that only waits for news is empty.
						if (result && (result.errors || Object.keys(result.data ?? {}).length > 0)) {
							pause = FIRST_PAUSE;
							observer.next(result);
						}
						if (!more) observer.complete();
					},
					onRefusal: () => {
						if (!hearsOfEnd) return listenAgain();
						observer.error(new Error("The service refused the subscription"));
					},
				};
				end = () => this.cable.unsubscribe(subscription);
				this.cable.subscribe(subscription);
			};
			listen();
			return () => {
				clearTimeout(timer);
				end();
			};
		});
	}
}

/** Live data for the person who is signed in, while somebody looks at the app. */
export class EncapsulatedAuthenticatedActionCableLink extends ActionCableLink {
	private hasSubscribed = false;

	override request(operation: ApolloLink.Operation) {
		const token = operation.getContext().headers?.[ACCESS_TOKEN_HEADER];
		this.hasSubscribed = true;
		if (token) this.cable.disconnectUnlessOwnedBy(ownerOf(token));
		else recordErrorLog("Missing Access token when initializing link from in the app.");
		return super.request(operation);
	}

	/** Opens the socket again, once there has been something to open it for. */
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
