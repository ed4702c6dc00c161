import * as Keychain from "react-native-keychain";
import { kv } from "../kv";
import type { Secrets } from "./types";

/**
 * iOS keeps these entries when the app is deleted, but not what stands in the key-value store. An
 * empty one means a new installation, whose owner may be somebody else.
 */
let cleaned: Promise<unknown> | undefined;
const ready = () => {
	cleaned ??= kv.keys().length > 0 ? Promise.resolve() : removeAll().catch(() => undefined);
	return cleaned;
};

const services = () => Keychain.getAllGenericPasswordServices();

async function removeAll() {
	for (const service of await services()) await Keychain.resetGenericPassword({ service });
}

export const secrets: Secrets = {
	async read(service) {
		await ready();
		try {
			const entry = await Keychain.getGenericPassword({ service });
			return entry ? entry.password : undefined;
		} catch {
			return undefined;
		}
	},
	async write(service, secret) {
		await ready();
		await Keychain.setGenericPassword(service, secret, {
			service,
			// Geofences and notices need the tokens while the phone is locked, but never another phone.
			accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
		});
	},
	async remove(service) {
		await Keychain.resetGenericPassword({ service });
	},
	async keys() {
		await ready();
		return services();
	},
};
