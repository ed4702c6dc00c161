import { briskoNative } from "@/platform/briskoNative";
import { useNetInfo } from "@/providers/NetInfo";
import { copyTextToClipboard } from "@/tessaline";

/** Copies what support has to know of this phone, then shows `message`. */
export function useCopyDeviceDiagnosticsToClipboard(message: string) {
	const network = useNetInfo();
	const copyDeviceDiagnosticsToClipboard = async (): Promise<void> => {
		// A failure here must not prevent copying the rest.
		const info = await briskoNative.getDeviceInfoAsync().catch(() => undefined);
		const app = info ? `v${info.version} (${info.versionCode})` : "unknown";
		const device = info
			? `${info.manufacturer} ${info.device} (${info.OS} ${info.OS_VERSION})`
			: "unknown";
		const text = [
			"",
			`App version: ${app}`,
			`Device: ${device}`,
			`Network: ${JSON.stringify(network, null, 2)}`,
			"  ",
		].join("\n");
		copyTextToClipboard(text, { message, bottomTabsVisible: true });
	};
	return { copyDeviceDiagnosticsToClipboard };
}
