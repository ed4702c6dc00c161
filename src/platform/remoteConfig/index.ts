import type { ConfigValue, RemoteConfigService } from "./types";
import { reading } from "./values";

let defaults: Record<string, ConfigValue> = {};

/** Until this build has a project at a configuration service, the defaults hold. */
export const remoteConfigService: RemoteConfigService = {
	...reading(() => defaults),
	setFetchTimeout: () => undefined,
	setDefaults: async (next) => {
		defaults = next;
	},
	fetch: async () => undefined,
	activate: async () => undefined,
	onUpdated: () => () => undefined,
};
