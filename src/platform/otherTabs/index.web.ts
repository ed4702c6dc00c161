import type { OtherTabs } from "./types";

export const otherTabs: OtherTabs = {
	listen(key, listener) {
		if (!globalThis.document) return () => undefined;
		const handleStorageEvent = (event: StorageEvent) => {
			if (event.key === `brisko:${key}`) listener(event.oldValue, event.newValue);
		};
		addEventListener("storage", handleStorageEvent);
		return () => removeEventListener("storage", handleStorageEvent);
	},
};
