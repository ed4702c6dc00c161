import * as Keychain from "react-native-keychain";
import { kv } from "../kv";
import type { Secrets } from "./types";

/**
 * iOS keeps these entries when the app is deleted, but not the key-value store. So an empty key-value store
 * means a new installation, perhaps by another user, whose old entries are deleted.
 *
 * Before the phone's first unlock neither store can be read, and an unreadable store mustn't count as empty. React
 * Native's `AppState` doesn't tell that: iPhones start every app in the background.
 */
function isNewInstallation(): boolean | undefined {
	try {
		return kv.keys().length === 0;
	} catch {
		return undefined;
	}
}

let cleaningPromise: Promise<void> | undefined;
async function ensureCleaned() {
	if (cleaningPromise) return cleaningPromise;
	const isNew = isNewInstallation();
	if (isNew === undefined) return;
	cleaningPromise = isNew ? removeAll().catch(() => undefined) : Promise.resolve();
	await cleaningPromise;
}

/**
 * iPhones list the entries of all libraries. The push service's own entries have to stay: without them it
 * would register the phone anew, and also go on sending messages to the old registration, even after a
 * sign-out.
 */
const isOfPushService = (service: string) => /^com\.(firebase|google)\.|^\d+:/.test(service);

const listServices = async () =>
	(await Keychain.getAllGenericPasswordServices()).filter((service) => !isOfPushService(service));

async function removeAll() {
	for (const service of await listServices()) await Keychain.resetGenericPassword({ service });
}

export const secrets: Secrets = {
	async read(service, onOldFormat) {
		await ensureCleaned();
		const entry = await Keychain.getGenericPassword({ service });
		if (!entry) return undefined;
		if (entry.storage === Keychain.STORAGE_TYPE.AES_CBC) onOldFormat?.();
		return entry.password;
	},
	async write(service, secret) {
		await ensureCleaned();
		await Keychain.setGenericPassword(service, secret, {
			service,
			// Geofences and notifications need the tokens while the phone is locked. They mustn't be restored on
			// another phone.
			accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
			storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH,
		});
	},
	async remove(service) {
		await Keychain.resetGenericPassword({ service });
	},
	async keys() {
		await ensureCleaned();
		return listServices();
	},
	isDamaged: (error) =>
		/decode|decrypt|bad ?(tag|padding)|mac verification/i.test(String((error as Error)?.message)),
};
