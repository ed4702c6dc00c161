import { useMutation } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import type { ReaderEvent } from "@/platform/cardReader";
import { device } from "@/platform/device";
import { useLatest } from "@/utils/useLatest";
import { CARD_READER_LOCATION_MUTATION } from "../cardReader/documents";
import { sendReaderCommand } from "../cardReader/readerCommands";
import {
	discoverTapToPayReader,
	listenUntil,
	releaseTapToPayReader,
} from "../cardReader/tapToPayReader";
import { useBriskoPaymentsIosTapToPayConsentMutation } from "../cardReader/useBriskoPaymentsIosTapToPayConsentMutation";
import { useTapToPayConfigurationQuery } from "../cardReader/useTapToPayConfigurationQuery";
import type { TapToPayPreloadedData } from "../types";
import { useBriskoLogging } from "./useBriskoLogging";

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
	// Without the screens for tips, an iPhone is connected only once the business has accepted Apple's terms.
	const canPreload = isTipsOnMobileEnabled || !isIos || hasAcceptedTtpIosTos;
	const isActive = shouldPreload && canPreload;
	const isFocused = useIsFocused();
	const { stripeAccountId, merchantDisplayName } = useTapToPayConfigurationQuery(!shouldPreload);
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
		return discoverTapToPayReader(recordErrorLog, (reader) =>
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

	const preloadedData = useMemo<TapToPayPreloadedData>(() => {
		if (!isActive) return { ...NOTHING_PREPARED, isReady: false };
		return { ...preparedReader, locationId, isReady, stripeAccountId, merchantDisplayName };
	}, [isActive, preparedReader, locationId, isReady, stripeAccountId, merchantDisplayName]);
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
			const latestData = latestOptionsRef.current.preloadedData;
			const { discoveredReader, connectedReaderInfo } = latestData;
			const canConnect = isTipsOnMobileEnabled && discoveredReader && !connectedReaderInfo;
			if (!canConnect) return connectedReaderInfo;

			const component = "reader_connection";
			recordLog("Starting reader connection", { component });
			const finishConnection = (reader?: ConnectedReader) =>
				setPreparedReader((previousState) => ({
					...previousState,
					connectedReaderInfo: reader,
					isConnectionReady: true,
				}));
			return new Promise((resolve, reject) => {
				const handleEvent = (event: ReaderEvent["detail"]): boolean => {
					if (event.action === "onConnectReaderComplete") {
						const { serialNumber, batteryLevel } = event.extra.reader;
						const reader = serialNumber ? { serialNumber, batteryLevel } : undefined;
						finishConnection(reader);
						void recordConsent(event).then(() => resolve(reader));
						return true;
					}
					if (event.action === "onConnectReaderError") {
						const { errorMessage: error = "Unknown connection error", errorCode } = event.extra;
						recordErrorLog("Failed to pre-load reader connection", { error, errorCode, component });
						finishConnection();
						reject(Object.assign(new Error(error), { errorCode }));
						return true;
					}
					return false;
				};
				const handleTimeout = () => {
					const timeoutMs = CONNECTION_TIMEOUT_MS;
					recordErrorLog("Reader connection timed out", { timeoutMs, component });
					sendReaderCommand({ actionName: "disconnectReader" });
					finishConnection();
					reject(new Error("Connection timeout"));
				};
				const stopListening = listenUntil(handleEvent, CONNECTION_TIMEOUT_MS, handleTimeout);
				stopConnectingRef.current = () => {
					stopListening();
					resolve(undefined);
				};
				sendReaderCommand({
					actionName: "connectReader",
					...discoveredReader,
					isPaymentMethodTapToPay: true,
					managedAccountStripeId: latestData.stripeAccountId,
					merchantDisplayName: latestData.merchantDisplayName,
					tosAcceptancePermitted,
				});
			});
		},
		[isTipsOnMobileEnabled, recordConsent, recordLog, recordErrorLog],
	);
	return { preloadedData, ensureConnection };
}
