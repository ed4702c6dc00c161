import { briskoNative } from "@/platform/briskoNative";

/** Stands in the body of every sign-in call. */
interface AppDeviceInfo extends Record<string, unknown> {
	app_id: string;
	device_uuid: string;
	device_name: string;
	device_platform: string;
	/** Left out unless version and build number are both known. */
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
