import { startActivityAsync } from "expo-intent-launcher";
import { PermissionsAndroid, Platform } from "react-native";

const nearby = [
	PermissionsAndroid.PERMISSIONS.BLUETOOTH_CONNECT,
	PermissionsAndroid.PERMISSIONS.BLUETOOTH_SCAN,
] as const;

/** Since Android 12 people have to allow the devices nearby, and where Bluetooth is off they are asked for it. */
export async function turnOnBluetooth(): Promise<void> {
	if (Number(Platform.Version) >= 31) {
		const answers = await PermissionsAndroid.requestMultiple([...nearby]);
		if (nearby.some((permission) => answers[permission] !== "granted"))
			throw new Error("No Bluetooth permission");
	}
	// If it stays off, the search for a reader says so.
	await startActivityAsync("android.bluetooth.adapter.action.REQUEST_ENABLE").catch(
		() => undefined,
	);
}
