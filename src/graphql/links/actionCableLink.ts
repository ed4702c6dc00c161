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

let channels = 0;

/**
 * Turns each subscription into a channel of its own on the service's socket. A function `onListening` in an
 * operation's context runs once the service listens for it: whatever happens from then on is told.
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
		const { onListening } = operation.getContext();
		return new Observable<ApolloLink.Result>((observer) => {
			const subscription: Subscription = {
				identifier: JSON.stringify({ channel: "GraphqlChannel", channelId: String(++channels) }),
				request: { action: "execute", query: print(query), variables, operationName },
				onMessage(message) {
					const { result, more } = message as Answer;
					if (more) onListening?.();
					// The first answer of a subscription that only waits for news is empty.
					if (result && (result.errors || Object.keys(result.data ?? {}).length > 0))
						observer.next(result);
					if (!more) observer.complete();
				},
				onRefusal: () => observer.error(new Error("The service refused the subscription")),
			};
			this.cable.subscribe(subscription);
			return () => this.cable.unsubscribe(subscription);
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
