import type { VoiceTelemetry } from "../voiceTelemetry";

/** Measures how long delegated tasks take. */
export class DelegateTelemetry {
	/** When each interaction started, by its key, in milliseconds. */
	private readonly startTimes = new Map<string, number>();

	constructor(private readonly telemetry: VoiceTelemetry) {}

	captureStartTime(interactionKey: string, time: number): void {
		this.startTimes.set(interactionKey, time);
	}

	capturePlanTime(interactionKey: string): void {
		this.captureTimingEvent(interactionKey, "assistantVoiceAIDelegatePlanTime");
	}

	captureResultTime(interactionKey: string): void {
		this.captureTimingEvent(interactionKey, "assistantVoiceAIDelegateResultTime");
		this.removeMappedTimings(interactionKey);
	}

	captureError(interactionKey: string, isTimeout = false): void {
		const seconds = this.secondsSinceStart(interactionKey);
		if (seconds === undefined) return;
		this.telemetry.recordError("Assistant Voice AI Delegate Error", {
			assistantVoiceAIDelegateInteractionKey: interactionKey,
			assistantVoiceAIDelegateTimeoutError: isTimeout,
			...(seconds > 0 && { assistantVoiceAIDelegatePlanTime: seconds }),
		});
		this.removeMappedTimings(interactionKey);
	}

	recordSubscriptionError(error: Error): void {
		this.telemetry.recordError("Delegate subscription error", error);
	}

	removeMappedTimings(interactionKey: string): void {
		this.startTimes.delete(interactionKey);
	}

	private captureTimingEvent(interactionKey: string, metric: string): void {
		const seconds = this.secondsSinceStart(interactionKey);
		if (seconds === undefined) return;
		this.telemetry.recordLog("Assistant Voice AI Delegate Timing", {
			assistantVoiceAIDelegateInteractionKey: interactionKey,
			[metric]: seconds,
		});
	}

	private secondsSinceStart(interactionKey: string): number | undefined {
		const start = this.startTimes.get(interactionKey);
		return start === undefined ? undefined : (Date.now() - start) / 1000;
	}
}
