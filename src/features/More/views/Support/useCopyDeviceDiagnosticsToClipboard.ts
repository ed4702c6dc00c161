import { briskoNative } from "@/platform/briskoNative";
import { useNetInfo } from "@/providers/NetInfo";
import { copyTextToClipboard } from "@/tessaline";
import { describeAppVersion, describeDevice } from "../../utils/deviceTexts";

/** Copies what support has to know of this phone, then shows `message`. */
export function useCopyDeviceDiagnosticsToClipboard(message: string) {
	const network = useNetInfo();
	const copyDeviceDiagnosticsToClipboard = async (): Promise<void> => {
		// A failure here must not prevent copying the rest.
		const info = await briskoNative.getDeviceInfoAsync().catch(() => undefined);
		const text = [
			"",
			`App version: ${info ? describeAppVersion(info) : "unknown"}`,
			`Device: ${info ? describeDevice(info) : "unknown"}`,
			`Network: ${JSON.stringify(network, null, 2)}`,
			"  ",
		].join("\n");
		copyTextToClipboard(text, { message, bottomTabsVisible: true });
	};
	return { copyDeviceDiagnosticsToClipboard };
}
