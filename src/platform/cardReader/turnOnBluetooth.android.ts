import { startActivityAsync } from "expo-intent-launcher";
import { PermissionsAndroid, Platform } from "react-native";

const nearby = [
	PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT,
	PermissionsAndroid.PERMISSIONS.BLUETOOTH_SCAN,
] as const;

/**
 * Android 12 and later need a permission for nearby devices. If Bluetooth is off, the phone then asks to turn
 * it on.
 */
export async function turnOnBluetooth(): Promise<void> {
	if (Number(Platform.Version) >= 31) {
		const answers = await PermissionsAndroid.requestMultiple([...nearby]);
		if (nearby.some((permission) => answers[permission] !== "granted"))
			throw new Error("No Bluetooth permission");
	}
	// If it stays off, the search for a reader reports that.
	await startActivityAsync("android.bluetooth.adapter.action.REQUEST_ENABLE").catch(
		() => undefined,
	);
}
