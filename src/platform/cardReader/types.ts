export interface ReaderInfo {
	serialNumber?: string;
	/** From 0 to 1. */
	batteryLevel?: number;
}

/** What the app tells the reader. None of them answers: what becomes of it is heard as an event. */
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
	/** Only begins it: the payment intent says how much is charged. */
	| { actionName: "collectPayment"; dollars: number }
	| { actionName: "onFetchConnectionTokenComplete"; token: string }
	| { actionName: "onCreatePaymentIntentComplete"; paymentIntentId: string; secret: string }
	| { actionName: "onCapturePaymentIntentComplete" }
	/** Frees what is held for a payment that won't be taken. It goes on by itself until that is done. */
	| { actionName: "cancelPaymentIntent"; paymentIntentId: string; secret: string }
	| { actionName: "cancelCollectPayment" }
	| { actionName: "cancelDiscoverReaders" }
	| { actionName: "disconnectReader" };

interface Failure {
	errorMessage: string;
	/** 1100: the reader is lost. 1110: it was connected already. 2970: the terms were declined. */
	errorCode?: number;
	/** The library's own word for it, such as "DECLINED_BY_READER". */
	reason?: string;
}

/** What the app hears, by its name. */
export interface ReaderEvents {
	fetchConnectionToken: undefined;
	onEnsureLocationPermissionComplete: undefined;
	onEnsureLocationPermissionError: Failure;
	onTurnOnBluetoothComplete: undefined;
	onTurnOnBluetoothError: Failure;
	/** Without a reader there is none. */
	onFindConnectedReaderComplete: { reader?: ReaderInfo };
	onDiscoverReadersNext: { readers: { serialNumber: string; locationId?: string }[] };
	onDiscoverReadersError: Failure;
	onConnectReaderComplete: { reader: ReaderInfo };
	onConnectReaderError: Failure;
	/** New software for the reader, from 0 to 1; nothing once it is there. */
	onReaderUpdateProgress: { progress?: number };
	/** The reader wants to know what it shall charge. */
	createPaymentIntent: undefined;
	/** The card has been read, and its bank is asked: that takes seconds, and ends with money that is held. */
	onCardRead: undefined;
	/** The money is held. */
	capturePaymentIntent: undefined;
	onCollectPaymentComplete: undefined;
	onCollectPaymentError: Failure;
	/** Nothing is held for it any more, or it was paid after all. */
	onCancelPaymentIntentComplete: { paymentIntentId: string };
}

export type ReaderEvent = {
	[Action in keyof ReaderEvents]: {
		detail: { action: Action; extra: ReaderEvents[Action] };
	};
}[keyof ReaderEvents];

/**
 * The card reader and its software. A command that comes again while it runs is ignored, and so is a second
 * answer to the same request.
 */
export interface CardReader {
	/** Takes a command as JSON. */
	cardReaderPostMessageWithPayload(text: string): void;
	listen(listener: (event: ReaderEvent) => void): () => void;
	/** The phone itself can take a card that is held against it. */
	supportsTapToPay(): Promise<boolean>;
}

/** The reader's library may ask for a token that never comes. */
export const TOKEN_TIME_LIMIT = 30_000;
