import { PermissionsAndroid, Platform } from "react-native";

/** From Android 12 on a Bluetooth headset needs a permission. Without it the phone's loudspeaker is used. */
export async function allowHeadset(): Promise<void> {
	if (Number(Platform.Version) < 31) return;
	await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT).catch(
		() => undefined,
	);
}
