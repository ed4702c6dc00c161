import { useCallback } from "react";
import { telemetry } from "@/platform/telemetry";
import { useLatest } from "@/utils/useLatest";
import { Analytics, type Attributes } from "./Analytics";

export interface EventRecording {
	name: string;
	customAttributes?: Attributes;
	/** Also sends the event to the product's analytics. */
	sendToAmplitude?: boolean;
	/** False keeps the event out of the app's own analytics. */
	sendToFirebase?: boolean;
}

export function recordEvent({
	name,
	customAttributes,
	sendToAmplitude = false,
	sendToFirebase = true,
}: EventRecording): void {
	if (sendToFirebase) void Analytics.trackEvent(name, customAttributes);
	if (sendToAmplitude) telemetry.event(name, customAttributes, "product analytics");
}

/** Returns a stable function that records the event with the attributes of the latest render. */
export function useRecordEvent(recording: EventRecording): (attributes?: Attributes) => void {
	const latest = useLatest(recording);
	return useCallback((attributes) => {
		const { customAttributes, ...options } = latest.current;
		recordEvent({ ...options, customAttributes: { ...customAttributes, ...attributes } });
	}, []);
}
