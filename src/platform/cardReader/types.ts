export interface ReaderInfo {
	serialNumber?: string;
	/** From 0 to 1. */
	batteryLevel?: number;
}

/** The app's commands to the reader. None returns a result: the outcome arrives as an event. */
export type ReaderCommand =
	| { actionName: "ensureLocationPermission" }
	| { actionName: "turnOnBluetooth" }
	| { actionName: "findConnectedReader" }
	| { actionName: "discoverReaders"; isPaymentMethodTapToPay: boolean }
	| {
			actionName: "connectReader";
			serialNumber: string;
			locationId: string;
			isPaymentMethodTapToPay: boolean;
			managedAccountStripeId?: string;
			merchantDisplayName?: string;
			tosAcceptancePermitted?: boolean;
	  }
	/** Only starts the payment: the amount charged is that of the payment intent. */
	| { actionName: "collectPayment"; dollars: number }
	| { actionName: "onFetchConnectionTokenComplete"; token: string }
	| { actionName: "onCreatePaymentIntentComplete"; paymentIntentId: string; secret: string }
	| { actionName: "onCapturePaymentIntentComplete" }
	/** Releases the money held for a payment that won't be captured. Retries by itself. */
	| { actionName: "cancelPaymentIntent"; paymentIntentId: string; secret: string }
	| { actionName: "cancelCollectPayment" }
	| { actionName: "cancelDiscoverReaders" }
	| { actionName: "disconnectReader" };

export interface Failure {
	errorMessage: string;
	/** 1100: the reader is lost. 1110: it was connected already. 2970: the terms were declined. */
	errorCode?: number;
	/** The library's own error code, such as "DECLINED_BY_READER". */
	reason?: string;
}

/** The reader's events by name, with their data. */
export interface ReaderEvents {
	fetchConnectionToken: undefined;
	onEnsureLocationPermissionComplete: undefined;
	onEnsureLocationPermissionError: Failure;
	onTurnOnBluetoothComplete: undefined;
	onTurnOnBluetoothError: Failure;
	/** `reader` is absent if none is connected. */
	onFindConnectedReaderComplete: { reader?: ReaderInfo };
	onDiscoverReadersNext: { readers: { serialNumber: string; locationId?: string }[] };
	onDiscoverReadersError: Failure;
	onConnectReaderComplete: { reader: ReaderInfo };
	onConnectReaderError: Failure;
	/** Progress of the reader's software update, from 0 to 1; undefined once it has ended. */
	onReaderUpdateProgress: { progress?: number };
	/** Asks the app for the payment intent to charge. */
	createPaymentIntent: undefined;
	/** The card has been read, and its bank is being asked to hold the money. That takes seconds. */
	onCardRead: undefined;
	/** The money is held; the app has to capture it. */
	capturePaymentIntent: undefined;
	onCollectPaymentComplete: undefined;
	onCollectPaymentError: Failure;
	/** Nothing is held for the payment any more, or it was paid after all. */
	onCancelPaymentIntentComplete: { paymentIntentId: string };
}

export type ReaderEvent = {
	[Action in keyof ReaderEvents]: {
		detail: { action: Action; extra: ReaderEvents[Action] };
	};
}[keyof ReaderEvents];

/**
 * The card reader and its software. A command is ignored while the same one runs, and so is a second answer to
 * a request.
 */
export interface CardReader {
	/** Takes a command as JSON. */
	cardReaderPostMessageWithPayload(text: string): void;
	listen(listener: (event: ReaderEvent) => void): () => void;
	/** Whether the phone itself can read cards, without a reader. */
	supportsTapToPay(): Promise<boolean>;
}

/** How long the card processor's library waits for a connection token, in milliseconds. */
export const TOKEN_TIMEOUT_MS = 30_000;
