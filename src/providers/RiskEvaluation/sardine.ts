import { deviceRisk } from "@/platform/deviceRisk";
import type { RiskOptions } from "@/platform/deviceRisk/types";
import { settings } from "@/platform/settings";

export const initializeSardine = (sessionKey: string, userIdHash: string, flow: string) =>
	deviceRisk.setUp({
		clientId: settings.SARDINE_CLIENT_ID,
		sessionKey,
		userIdHash,
		environment: settings.SARDINE_ENVIRONMENT,
		enableBehaviorBiometrics: true,
		enableClipboardTracking: false,
		enableFieldTracking: false,
		flow,
	});

export async function updateSardineTracker(options: Partial<RiskOptions>): Promise<void> {
	if (Object.keys(options).length) await deviceRisk.update(options);
}

export const trackTextChange = (fieldId: string, text: string): void =>
	deviceRisk.trackTextChange(fieldId, text);

export function trackFocusChange(fieldId: string, focused: boolean): void {
	deviceRisk.trackFocusChange(fieldId, focused);
	if (!focused) deviceRisk.submit();
}
