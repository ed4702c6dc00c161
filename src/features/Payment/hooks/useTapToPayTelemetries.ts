import { useEffect, useMemo, useRef } from "react";
import { recordErrorLog, recordLog } from "@/utils/logging";
import { CardReaderStep as Step } from "../cardReader/paymentReaderState";
import type { TapToPayPreloadedData } from "../types";

/** When each payment began, by its key. */
const startTimes = new Map<string, number>();

interface PreloadingStatus {
	locationPreloaded: boolean;
	discoveryPreloaded: boolean;
	connectionTokenPreloaded: boolean;
}

function isPreloaded(step: Step, status: PreloadingStatus | undefined): boolean {
	if (!status) return false;
	const { locationPreloaded, discoveryPreloaded, connectionTokenPreloaded } = status;
	if (step === Step.ENSURING_LOCATION_PERMISSION) return locationPreloaded;
	if (step === Step.DISCOVERING_READERS) return discoveryPreloaded;
	const isConnection = step === Step.CONNECTING_READER || step === Step.COLLECTING_PAYMENT;
	return isConnection && connectionTokenPreloaded && discoveryPreloaded;
}

function captureStep(
	key: string,
	step: Step,
	status: PreloadingStatus | undefined,
	skipped?: { tapToPayStepSkipped: true },
): void {
	const begun = startTimes.get(key);
	const stepName = Step[step].toLowerCase();
	const tapToPayStepPreloaded = isPreloaded(step, status);
	const shared = { tapToPayStepPreloaded, tapToPayPreloadingStatus: status };
	if (begun === undefined)
		return recordErrorLog(`TapToPay: No start time found for interaction ${key}`, {
			interactionKey: key,
			step,
			stepName,
			...shared,
		});
	recordLog("Tap to Pay Step Complete", {
		tapToPayStep: step,
		tapToPayStepName: stepName,
		tapToPayCumulativeTime: (Date.now() - begun) / 1000,
		...shared,
		...skipped,
	});
}

const upToPayment = [
	Step.ENSURING_LOCATION_PERMISSION,
	Step.TURNING_ON_BLUETOOTH,
	Step.FINDING_CONNECTED_READER,
	Step.DISCOVERING_READERS,
	Step.CONNECTING_READER,
	Step.COLLECTING_PAYMENT,
];

/** Logs how long each step before reading the card took, and which steps were preloaded. */
export function useTapToPayTelemetries(
	modelId: string,
	sessionId: string,
	currentStep: Step,
	preloadedData: TapToPayPreloadedData | undefined,
): void {
	const key = useMemo(() => `ttp_${modelId}_${sessionId}_${Date.now()}`, [modelId, sessionId]);
	const status = useMemo<PreloadingStatus | undefined>(
		() =>
			preloadedData && {
				locationPreloaded: preloadedData.isReady,
				discoveryPreloaded: Boolean(preloadedData.discoveredReader),
				// A search requires the token, so both are ready together.
				connectionTokenPreloaded: preloadedData.isDiscoveryReady,
			},
		[preloadedData],
	);
	const reported = useRef(new Set<Step>());
	const previous = useRef<Step>(undefined);

	useEffect(() => {
		if (!startTimes.has(key)) {
			startTimes.set(key, Date.now());
			if (currentStep > Step.ENSURING_LOCATION_PERMISSION)
				for (const step of upToPayment)
					if (step <= currentStep && isPreloaded(step, status))
						captureStep(key, step, status, { tapToPayStepSkipped: true });
		}
		const report = (step: Step | undefined) => {
			if (!step || step > Step.COLLECTING_PAYMENT || reported.current.has(step)) return;
			reported.current.add(step);
			captureStep(key, step, status);
		};
		if (previous.current !== currentStep) report(previous.current);
		if (isPreloaded(currentStep, status)) report(currentStep);
		previous.current = currentStep;
	}, [key, currentStep, status]);
	useEffect(() => () => void startTimes.delete(key), [key]);
}
