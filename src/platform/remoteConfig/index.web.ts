import { inTime } from "@/utils/inTime";
import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { ConfigValue, RemoteConfigService } from "./types";
import { reading } from "./values";

type Values = Record<string, ConfigValue>;

declare module "../outside" {
	interface Questions {
		/** False makes the fetch fail; `never` makes it exceed its time limit. */
		"fetch the remote configuration?": boolean;
	}
	interface Reports {
		"remote configuration fetched": { minimumInterval: number };
	}
	interface News {
		/** Sets values on the server. They outlive a reload of the page. */
		"remote configuration": Values;
	}
}

/**
 * The server's values ("set") and the app's ("active") outlive a reload. A test that needs a value before the
 * app starts writes it itself: `localStorage["remote configuration:set"] = '{"forceUpgrade": true}'`.
 */
const store = browserStore("remote configuration:");
const read = (side: "set" | "active"): Values => JSON.parse(store.read(side) ?? "{}");

let defaults: Values = {};
let fetched: Values = {};
let timeout = 60_000;
const listeners = new Set<(event: { updatedKeys: string[] }) => void>();

outside.listen("remote configuration", (values) => {
	store.write("set", JSON.stringify({ ...read("set"), ...values }));
	fetched = read("set");
	for (const listener of listeners) listener({ updatedKeys: Object.keys(values) });
});

export const remoteConfigService: RemoteConfigService = {
	...reading(() => ({ ...defaults, ...read("active") })),
	setFetchTimeout: (milliseconds) => {
		timeout = milliseconds;
	},
	setDefaults: async (next) => {
		defaults = next;
	},
	async fetch(minimumInterval) {
		const answer = outside.ask(
			"fetch the remote configuration?",
			globalThis.navigator.onLine !== false,
		);
		if (!(await inTime(answer, timeout)))
			throw new Error("The remote configuration can't be reached");
		fetched = read("set");
		outside.report("remote configuration fetched", { minimumInterval });
	},
	activate: async () => store.write("active", JSON.stringify(fetched)),
	onUpdated(listener) {
		listeners.add(listener);
		return () => listeners.delete(listener);
	},
};
