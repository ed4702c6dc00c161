import { PermissionsAndroid, Platform } from "react-native";

/** Since Android 12 a Bluetooth headset is found only with a permission. Without it the phone itself speaks. */
export async function allowHeadset(): Promise<void> {
	if (Number(Platform.Version) < 31) return;
	await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT).catch(
		() => undefined,
	);
}
