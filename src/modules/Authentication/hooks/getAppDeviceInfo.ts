import { briskoNative } from "@/platform/briskoNative";

/** Part of the body of every sign-in request. */
interface AppDeviceInfo extends Record<string, unknown> {
	app_id: string;
	device_uuid: string;
	device_name: string;
	device_platform: string;
	/** Omitted unless both the version and the build number are known. */
	app_version?: string;
}

export async function getAppDeviceInfo(): Promise<AppDeviceInfo> {
	const { UUID, model, deviceString, version, versionCode } =
		await briskoNative.getDeviceInfoAsync();
	return {
		app_id: "Brisko Pebble",
		device_uuid: UUID,
		device_name: model,
		device_platform: deviceString,
		...(version && versionCode && { app_version: `${version} (${versionCode})` }),
	};
}
