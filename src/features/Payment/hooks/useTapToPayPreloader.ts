import { useMutation } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { cardReader, type ReaderEvent } from "@/platform/cardReader";
import { device } from "@/platform/device";
import { useLatest } from "@/utils/useLatest";
import { CARD_READER_LOCATION_MUTATION } from "../cardReader/documents";
import { sendReaderCommand } from "../cardReader/readerCommands";
import { useBriskoPaymentsIosTapToPayConsentMutation } from "../cardReader/useBriskoPaymentsIosTapToPayConsentMutation";
import { useTapToPayConfigurationQuery } from "../cardReader/useTapToPayConfigurationQuery";
import type { TapToPayPreloadedData } from "../types";
import { type BriskoLogger, useBriskoLogging } from "./useBriskoLogging";

const DISCOVERY_TIMEOUT_MS = 10_000;
/** Long enough for the user to read the terms. */
const CONNECTION_TIMEOUT_MS = 180_000;

interface PreloaderOptions {
	shouldPreload?: boolean;
	hasAcceptedTtpIosTos?: boolean;
	isTipsOnMobileEnabled?: boolean;
	/** Set while the app lacks the location permission that a search needs. */
	skipDiscovery?: boolean;
	onTapToPayTermsAccepted?: () => void;
}

export type ConnectedReader = NonNullable<TapToPayPreloadedData["connectedReaderInfo"]>;
type PreparedReader = Pick<
	TapToPayPreloadedData,
	"discoveredReader" | "isDiscoveryReady" | "connectedReaderInfo" | "isConnectionReady"
>;
const NOTHING_PREPARED: PreparedReader = { isDiscoveryReady: false, isConnectionReady: false };
const scopeContext = { component: "hook", purpose: "preload_payment_data" };

/** Ends the search for the phone's own reader and its connection, since only one reader can be connected at a time. */
export function releaseTapToPayReader(): void {
	sendReaderCommand({ actionName: "cancelDiscoverReaders" });
	sendReaderCommand({ actionName: "disconnectReader" });
}

/** Listens to the reader until the listener returns true, time is up, or the returned function is called. */
function listenUntil(
	listener: (event: ReaderEvent["detail"]) => boolean,
	timeoutMs: number,
	onTimeout: () => void,
): () => void {
	const stop = () => {
		clearTimeout(timer);
		unsubscribe();
	};
	const unsubscribe = cardReader.listen(({ detail }) => {
		if (listener(detail)) stop();
	});
	const timer = setTimeout(() => {
		stop();
		onTimeout();
	}, timeoutMs);
	return stop;
}

function discoverReader(
	recordErrorLog: BriskoLogger["recordErrorLog"],
	onEnd: (reader?: { serialNumber: string; locationId?: string }) => void,
): () => void {
	const component = "reader_discovery";
	const stop = listenUntil(
		(event) => {
			if (event.action === "onDiscoverReadersNext") {
				const [reader] = event.extra.readers;
				if (reader) onEnd(reader);
				return Boolean(reader);
			}
			if (event.action !== "onDiscoverReadersError") return false;
			const error = event.extra.errorMessage || "Unknown discovery error";
			recordErrorLog("Failed to pre-load reader discovery", { error, component });
			onEnd();
			return true;
		},
		DISCOVERY_TIMEOUT_MS,
		() => {
			recordErrorLog("Reader discovery timed out", { timeoutMs: DISCOVERY_TIMEOUT_MS, component });
			sendReaderCommand({ actionName: "cancelDiscoverReaders" });
			onEnd();
		},
	);
	sendReaderCommand({ actionName: "discoverReaders", isPaymentMethodTapToPay: true });
	return stop;
}

/**
 * Connects the phone's own reader while the user is still choosing how to pay, so that it is ready at once. This is
 * repeated at each return to the screen, since another payment method may have used the reader.
 */
export function useTapToPayPreloader({
	shouldPreload = false,
	hasAcceptedTtpIosTos = false,
	isTipsOnMobileEnabled = false,
	skipDiscovery = false,
	onTapToPayTermsAccepted,
}: PreloaderOptions) {
	const { recordErrorLog, recordLog } = useBriskoLogging({
		scope: "TapToPayPreloader",
		scopeContext,
	});
	const isIos = device.system() === "ios";
	const isActive = shouldPreload && (isTipsOnMobileEnabled || !isIos || hasAcceptedTtpIosTos);
	const isFocused = useIsFocused();
	const merchant = useTapToPayConfigurationQuery(!shouldPreload);
	const { briskoPaymentsIosTapToPayConsent } = useBriskoPaymentsIosTapToPayConsentMutation();
	const [findLocation] = useMutation(CARD_READER_LOCATION_MUTATION);
	const [locationId, setLocationId] = useState<string>();
	const [preparedReader, setPreparedReader] = useState(NOTHING_PREPARED);

	useEffect(() => {
		if (!isActive) return;
		findLocation().then(
			({ data }) => setLocationId(data?.cardReaderLocation?.locationId ?? undefined),
			(failure) =>
				recordErrorLog("Failed to pre-load location data", {
					error: failure.message,
					component: "location_mutation",
				}),
		);
	}, [isActive, findLocation, recordErrorLog]);

	const isReady = isActive && locationId !== undefined;
	useEffect(() => {
		if (!isReady || skipDiscovery || !isFocused) return;
		releaseTapToPayReader();
		setPreparedReader(NOTHING_PREPARED);
		return discoverReader(recordErrorLog, (reader) =>
			setPreparedReader({
				...NOTHING_PREPARED,
				isDiscoveryReady: true,
				discoveredReader: reader && { serialNumber: reader.serialNumber, locationId },
			}),
		);
	}, [isReady, skipDiscovery, isFocused, locationId, recordErrorLog]);
	useEffect(() => {
		if (isReady) return releaseTapToPayReader;
	}, [isReady]);

	const preloadedData = useMemo<TapToPayPreloadedData>(
		() =>
			isActive
				? {
						...preparedReader,
						locationId,
						isReady,
						stripeAccountId: merchant.stripeAccountId,
						merchantDisplayName: merchant.merchantDisplayName,
					}
				: { ...NOTHING_PREPARED, isReady: false },
		[
			isActive,
			preparedReader,
			locationId,
			isReady,
			merchant.stripeAccountId,
			merchant.merchantDisplayName,
		],
	);
	const latestOptionsRef = useLatest({
		preloadedData,
		hasAcceptedTtpIosTos,
		onTapToPayTermsAccepted,
	});

	/** The phone connects only after its terms were accepted, so the consent can be recorded. */
	const recordConsent = useCallback(
		async (event: ReaderEvent["detail"]) => {
			if (!isIos || latestOptionsRef.current.hasAcceptedTtpIosTos) return;
			try {
				await briskoPaymentsIosTapToPayConsent();
				recordLog("Tap to Pay terms consent recorded in preloader (implicit)", { event });
				latestOptionsRef.current.onTapToPayTermsAccepted?.();
			} catch (error) {
				const text = "Tap to Pay terms consent could not be recorded in preloader";
				recordErrorLog(text, { event, error });
			}
		},
		[isIos, briskoPaymentsIosTapToPayConsent, recordLog, recordErrorLog],
	);

	/** Stops waiting for a connection when the user leaves the screen. */
	const stopConnectingRef = useRef<() => void>(undefined);
	useEffect(() => {
		if (isFocused) return () => stopConnectingRef.current?.();
	}, [isFocused]);

	const ensureConnection = useCallback(
		async (tosAcceptancePermitted?: boolean): Promise<ConnectedReader | undefined> => {
			const { discoveredReader, connectedReaderInfo, ...known } =
				latestOptionsRef.current.preloadedData;
			if (!isTipsOnMobileEnabled || !discoveredReader || connectedReaderInfo)
				return connectedReaderInfo;
			const component = "reader_connection";
			recordLog("Starting reader connection", { component });
			const setConnectedReader = (reader?: ConnectedReader) =>
				setPreparedReader((before) => ({
					...before,
					connectedReaderInfo: reader,
					isConnectionReady: true,
				}));
			return new Promise((resolve, reject) => {
				const stop = listenUntil(
					(event) => {
						if (event.action === "onConnectReaderComplete") {
							const { serialNumber, batteryLevel } = event.extra.reader;
							const reader = serialNumber ? { serialNumber, batteryLevel } : undefined;
							setConnectedReader(reader);
							void recordConsent(event).then(() => resolve(reader));
							return true;
						}
						if (event.action !== "onConnectReaderError") return false;
						const { errorMessage: error = "Unknown connection error", errorCode } = event.extra;
						recordErrorLog("Failed to pre-load reader connection", { error, errorCode, component });
						setConnectedReader();
						reject(Object.assign(new Error(error), { errorCode }));
						return true;
					},
					CONNECTION_TIMEOUT_MS,
					() => {
						recordErrorLog("Reader connection timed out", {
							timeoutMs: CONNECTION_TIMEOUT_MS,
							component,
						});
						sendReaderCommand({ actionName: "disconnectReader" });
						setConnectedReader();
						reject(new Error("Connection timeout"));
					},
				);
				stopConnectingRef.current = () => {
					stop();
					resolve(undefined);
				};
				sendReaderCommand({
					actionName: "connectReader",
					...discoveredReader,
					isPaymentMethodTapToPay: true,
					managedAccountStripeId: known.stripeAccountId,
					merchantDisplayName: known.merchantDisplayName,
					tosAcceptancePermitted,
				});
			});
		},
		[isTipsOnMobileEnabled, recordConsent, recordLog, recordErrorLog],
	);
	return { preloadedData, ensureConnection };
}
