import { device } from "@/platform/device";
import { remoteConfigService as service } from "@/platform/remoteConfig";
import { recordError, recordErrorLog, setRemoteConfigTags } from "@/utils/logging";
import { CONFIG_VERSION_KEY, storage } from "@/utils/storage";

const DEFAULTS = { forceUpgrade: false, warnUpgrade: false, enableFileUploadTracking: false };
const FETCH_TIMEOUT_MS = 4000;
const MIN_FETCH_INTERVAL_SECONDS = 4 * 60 * 60;

/** An update of the app leaves the former version's values active until new ones are fetched. */
const isFetchedByThisVersion = () => storage.readString(CONFIG_VERSION_KEY) === device.appVersion();

type RemoteConfigKey = keyof typeof DEFAULTS;

interface ValueTypes {
	boolean: boolean;
	number: number;
	object: unknown;
	string: string;
}

export const remoteConfig = {
	/** Fetches and activates the values: at once after an update of the app, otherwise at most every four hours. */
	async initialize(): Promise<void> {
		const isSameVersion = isFetchedByThisVersion();
		service.setFetchTimeout(FETCH_TIMEOUT_MS);
		await service.setDefaults(DEFAULTS);
		await service.fetch(isSameVersion ? MIN_FETCH_INTERVAL_SECONDS : 0);
		await service.activate();
		if (!isSameVersion) storage.write(CONFIG_VERSION_KEY, device.appVersion());
		setRemoteConfigTags(service.readAll());
	},

	readString: (key: RemoteConfigKey): string => service.readString(key),
	/** False until a fetch has succeeded in this version of the app. */
	readBoolean: (key: RemoteConfigKey): boolean =>
		isFetchedByThisVersion() && service.readBoolean(key),
	readNumber: (key: RemoteConfigKey): number => service.readNumber(key),

	readObject(key: RemoteConfigKey): unknown {
		try {
			return JSON.parse(service.readString(key));
		} catch (error) {
			recordError(`Error reading remoteConfig value: ${error}`);
			return undefined;
		}
	},

	/** Calls back when the value changes. Returns a function that stops this. */
	realTimeUpdate<Type extends keyof ValueTypes>(
		key: RemoteConfigKey,
		type: Type,
		callback?: (value: ValueTypes[Type]) => void,
	): () => void {
		const readers: { [Name in keyof ValueTypes]: () => ValueTypes[Name] } = {
			boolean: () => remoteConfig.readBoolean(key),
			number: () => remoteConfig.readNumber(key),
			object: () => remoteConfig.readObject(key),
			string: () => remoteConfig.readString(key),
		};
		return service.onUpdated(async ({ error, updatedKeys }) => {
			if (error) {
				recordErrorLog(`remote-config listener subscription error: ${error}`);
				return;
			}
			if (!updatedKeys.includes(key)) return;
			await service.activate();
			const readValue = readers[type];
			callback?.(readValue());
		});
	},
};
