import { useCallback } from "react";
import { telemetry } from "@/platform/telemetry";
import { useLatest } from "@/utils/useLatest";
import { Analytics, type Attributes } from "./Analytics";

export interface EventRecording {
	name: string;
	customAttributes?: Attributes;
	/** Also for the product's analytics. */
	sendToAmplitude?: boolean;
	/** False keeps it out of the app's analytics. */
	sendToFirebase?: boolean;
}

export function recordEvent({
	name,
	customAttributes,
	sendToAmplitude = false,
	sendToFirebase = true,
}: EventRecording): void {
	if (sendToFirebase) Analytics.trackEvent(name, customAttributes);
	if (sendToAmplitude) telemetry.event(name, customAttributes, "product analytics");
}

/** A function, always the same, that records the event with what is known only when it happens. */
export function useRecordEvent(recording: EventRecording): (attributes?: Attributes) => void {
	const latest = useLatest(recording);
	return useCallback((attributes) => {
		const { customAttributes, ...rest } = latest.current;
		recordEvent({ ...rest, customAttributes: { ...customAttributes, ...attributes } });
	}, []);
}
