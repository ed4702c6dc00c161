import { withTimeout } from "@/utils/withTimeout";
import { browserStore } from "../browserStore";
import { outside } from "../outside";
import { createValueReaders } from "./createValueReaders";
import type { ConfigValue, RemoteConfigService } from "./types";

type Values = Record<string, ConfigValue>;

declare module "../outside" {
	interface Questions {
		/** False makes the fetch fail; `NO_ANSWER` makes it exceed its time limit. */
		"fetch the remote configuration?": boolean;
	}
	interface Reports {
		"remote configuration fetched": { minimumInterval: number };
	}
	interface Events {
		/** Sets values on the server. They outlive a reload of the page. */
		"remote configuration": Values;
	}
}

/**
 * The server's values ("set") and the app's ("active") outlive a reload. A test that needs a value before the
 * app starts writes it itself: `localStorage["remote configuration:set"] = '{"forceUpgrade": true}'`.
 */
const store = browserStore("remote configuration:");
const readStored = (key: "set" | "active"): Values => JSON.parse(store.read(key) ?? "{}");

let defaults: Values = {};
let fetchedValues: Values = {};
let timeout = 60_000;
const listeners = new Set<(event: { updatedKeys: string[] }) => void>();

outside.listen("remote configuration", (values) => {
	store.write("set", JSON.stringify({ ...readStored("set"), ...values }));
	fetchedValues = readStored("set");
	for (const listener of listeners) listener({ updatedKeys: Object.keys(values) });
});

export const remoteConfigService: RemoteConfigService = {
	...createValueReaders(() => ({ ...defaults, ...readStored("active") })),
	setFetchTimeout: (milliseconds) => {
		timeout = milliseconds;
	},
	setDefaults: async (newDefaults) => {
		defaults = newDefaults;
	},
	async fetch(minimumInterval) {
		const isOnline = globalThis.navigator.onLine !== false;
		const response = outside.ask("fetch the remote configuration?", isOnline);
		const hasSucceeded = await withTimeout(response, timeout);
		if (!hasSucceeded) throw new Error("The remote configuration can't be reached");
		fetchedValues = readStored("set");
		outside.report("remote configuration fetched", { minimumInterval });
	},
	activate: async () => store.write("active", JSON.stringify(fetchedValues)),
	onUpdated(listener) {
		listeners.add(listener);
		return () => listeners.delete(listener);
	},
};
