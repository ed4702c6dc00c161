import { browserStore } from "../browserStore";
import type { Secrets } from "./types";

// A browser has no such store. Browser builds only ever hold the sample people of the stand-in service.
const store = browserStore("brisko secret:");

export const secrets: Secrets = {
	read: async (key) => store.read(key) ?? undefined,
	write: async (key, secret) => store.write(key, secret),
	remove: async (key) => store.remove(key),
	keys: async () => store.keys(),
	isDamaged: () => false,
};
