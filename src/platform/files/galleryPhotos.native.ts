import { getPendingResultAsync } from "expo-image-picker";
import { Asset, requestPermissionsAsync } from "expo-media-library";
import { isCameraOpen, setCameraOpen } from "./cameraState";

/** Saves a copy to the phone's gallery, if the user allows that. The upload doesn't depend on it. */
export async function saveToGallery(uri: string): Promise<void> {
	const onlyAdd = true;
	const { granted } = await requestPermissionsAsync(onlyAdd);
	if (granted) await Asset.create(uri);
}

/**
 * If Android ended the app while the camera was open, the picker only returns the photo after the next start:
 * this saves it.
 */
export async function saveLostPhotos(): Promise<void> {
	if (!isCameraOpen()) return;
	setCameraOpen(false);
	const lostResult = await getPendingResultAsync();
	if (!lostResult || !("assets" in lostResult)) return;
	for (const { uri } of lostResult.assets ?? []) await saveToGallery(uri);
}
