import { device } from "@/platform/device";
import { browserStore } from "../browserStore";
import { outside } from "../outside";

import { type BriskoNative, NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";

declare module "../outside" {
	interface Reports {
		"app started": undefined;
		/** Only the keys: the values are personal data. */
		"native session": string[];
		"native logout": undefined;
		"tap-to-pay pages shown": undefined;
	}
	interface Events {
		/** The values of a link that was opened before the app was installed. */
		"deferred link": { action: string; values: Record<string, unknown> };
		/** The session id of the product analytics. */
		"analytics session": string;
	}
}

const linkListeners = new Set<(event: NativeEvent) => void>();
const undeliveredLinks: NativeEvent[] = [];
let isListenerReady = false;

const deliverLinks = () => {
	if (!isListenerReady || linkListeners.size === 0) return;
	for (const event of undeliveredLinks.splice(0))
		for (const listener of linkListeners) listener(event);
};

outside.listen("deferred link", ({ action, values }) => {
	undeliveredLinks.push({ detail: { action, extra: JSON.stringify(values) } });
	deliverLinks();
});

const readDeviceInfoForToken = async () => ({
	deviceString: "Browser",
	version: device.appVersion(),
	versionCode: device.buildNumber(),
});

const installationStore = browserStore("brisko installation:");
function readInstallationId(): string {
	const id = installationStore.read("id") ?? crypto.randomUUID();
	installationStore.write("id", id);
	return id;
}

export const briskoNative: BriskoNative = {
	startApp: () => outside.report("app started", undefined),
	getDeviceInfoForTokenAsync: readDeviceInfoForToken,
	getDeviceInfoAsync: async () => ({
		...(await readDeviceInfoForToken()),
		UUID: readInstallationId(),
		model: device.model(),
		manufacturer: "Simulated",
		device: device.model(),
		OS: device.system() === "ios" ? "iOS" : "Android",
		OS_VERSION: "0",
	}),
	session: (description) => outside.report("native session", Object.keys(JSON.parse(description))),
	logout: () => outside.report("native logout", undefined),
	getIDFA: async () => "",
	encryptStripeCardPin: async (pin) => (await import("./encryptPin.web")).encryptPin(pin),
	presentProximityReaderDiscovery: async () => outside.report("tap-to-pay pages shown", undefined),
	setOneLinkListenerReady() {
		isListenerReady = true;
		deliverLinks();
	},
	listen(name, listener) {
		if (name === NATIVE_APP_EVENT_NAME)
			return outside.listen("analytics session", (extra) =>
				listener({ detail: { action: "setAmplitudeSessionId", extra } }),
			);
		linkListeners.add(listener);
		return () => {
			linkListeners.delete(listener);
			if (linkListeners.size === 0) isListenerReady = false;
		};
	},
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
