import { useMutation } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { cardReader, type ReaderEvent } from "@/platform/cardReader";
import { device } from "@/platform/device";
import { useLatest } from "@/utils/useLatest";
import { CARD_READER_LOCATION_MUTATION } from "../cardReader/documents";
import { tellReader } from "../cardReader/tellReader";
import { useBriskoPaymentsIosTapToPayConsentMutation } from "../cardReader/useBriskoPaymentsIosTapToPayConsentMutation";
import { useTapToPayConfigurationQuery } from "../cardReader/useTapToPayConfigurationQuery";
import type { TapToPayPreloadedData } from "../types";
import { type BriskoLogger, useBriskoLogging } from "./useBriskoLogging";

const DISCOVERY_LIMIT = 10_000;
/** Long enough for the user to read the terms. */
const CONNECTION_LIMIT = 180_000;

interface PreloaderOptions {
	shouldPreload?: boolean;
	hasAcceptedTtpIosTos?: boolean;
	isTipsOnMobileEnabled?: boolean;
	/** Set while the app lacks the location permission that a search needs. */
	skipDiscovery?: boolean;
	onTapToPayTermsAccepted?: () => void;
}

export type ConnectedReader = NonNullable<TapToPayPreloadedData["connectedReaderInfo"]>;
type Prepared = Pick<
	TapToPayPreloadedData,
	"discoveredReader" | "isDiscoveryReady" | "connectedReaderInfo" | "isConnectionReady"
>;
const nothing: Prepared = { isDiscoveryReady: false, isConnectionReady: false };
const scopeContext = { component: "hook", purpose: "preload_payment_data" };

/** Ends the search for the phone's own reader and its connection, since only one reader can be connected at a time. */
export function releaseTapToPayReader(): void {
	tellReader({ actionName: "cancelDiscoverReaders" });
	tellReader({ actionName: "disconnectReader" });
}

/** Listens to the reader until the listener returns true, time is up, or the returned function is called. */
function hearUntil(
	listener: (event: ReaderEvent["detail"]) => boolean,
	limit: number,
	onTimeout: () => void,
): () => void {
	const stop = () => {
		clearTimeout(timer);
		unlisten();
	};
	const unlisten = cardReader.listen(({ detail }) => {
		if (listener(detail)) stop();
	});
	const timer = setTimeout(() => {
		stop();
		onTimeout();
	}, limit);
	return stop;
}

function discover(
	recordErrorLog: BriskoLogger["recordErrorLog"],
	onEnd: (reader?: { serialNumber: string; locationId?: string }) => void,
): () => void {
	const component = "reader_discovery";
	const stop = hearUntil(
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
		DISCOVERY_LIMIT,
		() => {
			recordErrorLog("Reader discovery timed out", { timeoutMs: DISCOVERY_LIMIT, component });
			tellReader({ actionName: "cancelDiscoverReaders" });
			onEnd();
		},
	);
	tellReader({ actionName: "discoverReaders", isPaymentMethodTapToPay: true });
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
	const [prepared, setPrepared] = useState(nothing);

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
		setPrepared(nothing);
		return discover(recordErrorLog, (reader) =>
			setPrepared({
				...nothing,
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
						...prepared,
						locationId,
						isReady,
						stripeAccountId: merchant.stripeAccountId,
						merchantDisplayName: merchant.merchantDisplayName,
					}
				: { ...nothing, isReady: false },
		[
			isActive,
			prepared,
			locationId,
			isReady,
			merchant.stripeAccountId,
			merchant.merchantDisplayName,
		],
	);
	const latest = useLatest({ preloadedData, hasAcceptedTtpIosTos, onTapToPayTermsAccepted });

	/** The phone connects only after its terms were accepted, so the consent can be recorded. */
	const recordConsent = useCallback(
		async (event: ReaderEvent["detail"]) => {
			if (!isIos || latest.current.hasAcceptedTtpIosTos) return;
			try {
				await briskoPaymentsIosTapToPayConsent();
				recordLog("Tap to Pay terms consent recorded in preloader (implicit)", { event });
				latest.current.onTapToPayTermsAccepted?.();
			} catch (error) {
				const text = "Tap to Pay terms consent could not be recorded in preloader";
				recordErrorLog(text, { event, error });
			}
		},
		[isIos, briskoPaymentsIosTapToPayConsent, recordLog, recordErrorLog],
	);

	/** Stops waiting for a connection when the user leaves the screen. */
	const breakOff = useRef<() => void>(undefined);
	useEffect(() => {
		if (isFocused) return () => breakOff.current?.();
	}, [isFocused]);

	const ensureConnection = useCallback(
		async (tosAcceptancePermitted?: boolean): Promise<ConnectedReader | undefined> => {
			const { discoveredReader, connectedReaderInfo, ...known } = latest.current.preloadedData;
			if (!isTipsOnMobileEnabled || !discoveredReader || connectedReaderInfo)
				return connectedReaderInfo;
			const component = "reader_connection";
			recordLog("Starting reader connection", { component });
			const finish = (reader?: ConnectedReader) =>
				setPrepared((before) => ({
					...before,
					connectedReaderInfo: reader,
					isConnectionReady: true,
				}));
			return new Promise((resolve, reject) => {
				const stop = hearUntil(
					(event) => {
						if (event.action === "onConnectReaderComplete") {
							const { serialNumber, batteryLevel } = event.extra.reader;
							const reader = serialNumber ? { serialNumber, batteryLevel } : undefined;
							finish(reader);
							void recordConsent(event).then(() => resolve(reader));
							return true;
						}
						if (event.action !== "onConnectReaderError") return false;
						const { errorMessage: error = "Unknown connection error", errorCode } = event.extra;
						recordErrorLog("Failed to pre-load reader connection", { error, errorCode, component });
						finish();
						reject(Object.assign(new Error(error), { errorCode }));
						return true;
					},
					CONNECTION_LIMIT,
					() => {
						recordErrorLog("Reader connection timed out", {
							timeoutMs: CONNECTION_LIMIT,
							component,
						});
						tellReader({ actionName: "disconnectReader" });
						finish();
						reject(new Error("Connection timeout"));
					},
				);
				breakOff.current = () => {
					stop();
					resolve(undefined);
				};
				tellReader({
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
