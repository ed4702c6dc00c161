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
	interface News {
		/** The values of a link that was opened before the app was installed. */
		"deferred link": { action: string; values: Record<string, unknown> };
		/** The session id of the product analytics. */
		"analytics session": string;
	}
}

const linkListeners = new Set<(event: NativeEvent) => void>();
const held: NativeEvent[] = [];
let ready = false;

const deliver = () => {
	if (!ready || linkListeners.size === 0) return;
	for (const event of held.splice(0)) for (const listener of linkListeners) listener(event);
};

outside.listen("deferred link", ({ action, values }) => {
	held.push({ detail: { action, extra: JSON.stringify(values) } });
	deliver();
});

const forToken = async () => ({
	deviceString: "Browser",
	version: device.appVersion(),
	versionCode: device.buildNumber(),
});

const installation = browserStore("brisko installation:");
function installationId(): string {
	const id = installation.read("id") ?? crypto.randomUUID();
	installation.write("id", id);
	return id;
}

export const briskoNative: BriskoNative = {
	startApp: () => outside.report("app started", undefined),
	getDeviceInfoForTokenAsync: forToken,
	getDeviceInfoAsync: async () => ({
		...(await forToken()),
		UUID: installationId(),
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
		ready = true;
		deliver();
	},
	listen(name, listener) {
		if (name === NATIVE_APP_EVENT_NAME)
			return outside.listen("analytics session", (extra) =>
				listener({ detail: { action: "setAmplitudeSessionId", extra } }),
			);
		linkListeners.add(listener);
		return () => {
			linkListeners.delete(listener);
			if (linkListeners.size === 0) ready = false;
		};
	},
};

export { NATIVE_APP_EVENT_NAME, type NativeEvent } from "./types";
