import { ApolloLink } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { Observable } from "rxjs";
import { ownerOf } from "@/modules/Authentication/tokens";
import { createListeners } from "@/utils/listeners";
import { recordErrorLog } from "@/utils/logging";
import { ACCESS_TOKEN_HEADER, GRAPHQL_API_VERSION, WEBSOCKET_ENDPOINT } from "@/utils/service";
import { Cable } from "./cable";
import { LastingSubscription, type SubscriptionOptions } from "./LastingSubscription";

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
		return new Observable<ApolloLink.Result>((observer) => {
			const subscription = new LastingSubscription({
				cable: this.cable,
				request: { action: "execute", query: print(query), variables, operationName },
				options: operation.getContext() as SubscriptionOptions,
				observer,
				onResume: this.resumeListeners.notify,
			});
			subscription.open();
			return () => subscription.close();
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
