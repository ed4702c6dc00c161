import { Storage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

export const kv: KeyValueStore = {
	read: (key) => Storage.getItemSync(key),
	write: (key, text) => Storage.setItemSync(key, text),
	remove: (key) => {
		Storage.removeItemSync(key);
	},
	keys: () => Storage.getAllKeysSync(),
};
