import { browserStore } from "../browserStore";
import type { Secrets } from "./types";

// A browser has no secure store. Browser builds only hold tokens of the stand-in service's sample users.
const store = browserStore("brisko secret:");

export const secrets: Secrets = {
	read: async (key) => store.read(key) ?? undefined,
	write: async (key, secret) => store.write(key, secret),
	remove: async (key) => store.remove(key),
	keys: async () => store.keys(),
	isDamaged: () => false,
};
