import type { ApolloLink } from "@apollo/client";
import type { Observer } from "rxjs";
import type { Cable, Subscription } from "./cable";

interface SubscriptionMessage {
	result?: ApolloLink.Result;
	/** False if the service ends the subscription. */
	more: boolean;
}

/** Options in an operation's context. */
export interface SubscriptionOptions {
	/** Called once the subscription is active. No event is missed from then on. */
	onListening?(): void;
	/** Fails when the service refuses the subscription, instead of subscribing again. */
	failsOnRefusal?: boolean;
}

/** The pauses before subscribing again after the service has ended a subscription. Each is twice the last. */
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 5 * 60_000;
/**
 * How long to wait for a subscription's first message. The service sends it at once, even if there is no event. An
 * object, so that a test can shorten it.
 */
export const FIRST_MESSAGE = { TIMEOUT_MS: 15_000 };

let channelCount = 0;

interface Details {
	cable: Cable;
	/** Sent to the service for each channel. */
	request: Record<string, unknown>;
	options: SubscriptionOptions;
	observer: Observer<ApolloLink.Result>;
	/** Called when the subscription runs again, and events may have been missed. */
	onResume(): void;
}

/** A subscription that goes on in a new channel if the service refuses, ignores or ends it. */
export class LastingSubscription {
	private subscription?: Subscription;
	/** Whether the service has sent a message since the subscription was sent. */
	private hasMessage = false;
	private hasMissedEvents = false;
	private pause = FIRST_PAUSE_MS;
	private messageTimeout = FIRST_MESSAGE.TIMEOUT_MS;
	private timer?: ReturnType<typeof setTimeout>;

	constructor(private readonly details: Details) {}

	open(): void {
		const { cable, request, options, observer } = this.details;
		this.hasMessage = false;
		this.subscription = {
			identifier: JSON.stringify({ channel: "GraphqlChannel", channelId: String(++channelCount) }),
			request,
			onSent: () => this.expectMessage(),
			onMessage: (message) => this.receive(message as SubscriptionMessage),
			onRefusal: () => {
				if (options.failsOnRefusal)
					observer.error(new Error("The service refused the subscription"));
				else this.openAgainLater();
			},
		};
		cable.subscribe(this.subscription);
	}

	close(): void {
		clearTimeout(this.timer);
		if (this.subscription) this.details.cable.unsubscribe(this.subscription);
	}

	private expectMessage(): void {
		this.hasMessage = false;
		clearTimeout(this.timer);
		this.timer = setTimeout(() => {
			this.messageTimeout = Math.min(this.messageTimeout * 2, LONGEST_PAUSE_MS);
			// Without a pause: the subscription may be active although it wasn't confirmed, and events would be missed.
			this.openAgain(0);
		}, this.messageTimeout);
	}

	private openAgain(pause: number): void {
		this.close();
		this.hasMissedEvents = true;
		this.timer = setTimeout(() => this.open(), pause);
	}

	private openAgainLater(): void {
		this.openAgain(this.pause * (0.5 + Math.random() / 2));
		this.pause = Math.min(this.pause * 2, LONGEST_PAUSE_MS);
	}

	private receive({ result, more }: SubscriptionMessage): void {
		const { options, observer, onResume } = this.details;
		clearTimeout(this.timer);
		const isRefused = !this.hasMessage && Boolean(result?.errors);
		this.hasMessage = true;
		const mustOpenAgain = isRefused ? !options.failsOnRefusal : !more;
		if (mustOpenAgain) {
			this.openAgainLater();
			return;
		}
		if (more) options.onListening?.();
		if (this.hasMissedEvents) onResume();
		this.hasMissedEvents = false;
		// If there is no event yet, the first message is empty.
		const hasEvent = Boolean(result?.errors) || Object.keys(result?.data ?? {}).length > 0;
		if (result && hasEvent) {
			this.pause = FIRST_PAUSE_MS;
			observer.next(result);
		}
		if (!more) observer.complete();
	}
}
