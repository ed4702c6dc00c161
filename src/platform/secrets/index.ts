import { AppState } from "react-native";
import * as Keychain from "react-native-keychain";
import { kv } from "../kv";
import type { Secrets } from "./types";

/**
 * iOS keeps these entries when the app is deleted, but not what stands in the key-value store. An
 * empty one means a new installation, whose owner may be somebody else.
 *
 * Not in a launch for a background event: before the phone is first unlocked neither store can be
 * read, and an unreadable one must not be taken for an empty one.
 */
function isNewInstallation(): boolean | undefined {
	if (AppState.currentState === "background") return undefined;
	try {
		return kv.keys().length === 0;
	} catch {
		return undefined;
	}
}

let cleaning: Promise<void> | undefined;
async function ready() {
	if (cleaning) return cleaning;
	const isNew = isNewInstallation();
	if (isNew === undefined) return;
	cleaning = isNew ? removeAll().catch(() => undefined) : Promise.resolve();
	await cleaning;
}

/**
 * iPhones list the entries of all libraries. Without its own the push service would take the phone for another one at
 * the next start, and go on sending it what it has for the first, also for people who have signed out.
 */
const isOfPushService = (service: string) => /^com\.(firebase|google)\.|^\d+:/.test(service);

const services = async () =>
	(await Keychain.getAllGenericPasswordServices()).filter((service) => !isOfPushService(service));

async function removeAll() {
	for (const service of await services()) await Keychain.resetGenericPassword({ service });
}

export const secrets: Secrets = {
	async read(service, onOld) {
		await ready();
		const entry = await Keychain.getGenericPassword({ service });
		if (!entry) return undefined;
		if (entry.storage === Keychain.STORAGE_TYPE.AES_CBC) onOld?.();
		return entry.password;
	},
	async write(service, secret) {
		await ready();
		await Keychain.setGenericPassword(service, secret, {
			service,
			// Geofences and notices need the tokens while the phone is locked, but never another phone.
			accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
			storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH,
		});
	},
	async remove(service) {
		await Keychain.resetGenericPassword({ service });
	},
	async keys() {
		await ready();
		return services();
	},
	isDamaged: (error) =>
		/decode|decrypt|bad ?(tag|padding)|mac verification/i.test(String((error as Error)?.message)),
};
