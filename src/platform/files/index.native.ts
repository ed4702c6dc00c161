import { getDocumentAsync } from "expo-document-picker";
import { File, Paths } from "expo-file-system";
import {
	type ImagePickerAsset,
	type ImagePickerResult,
	launchCameraAsync,
	launchImageLibraryAsync,
	type MediaType,
} from "expo-image-picker";
import { startActivityAsync } from "expo-intent-launcher";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import type { LocalFile } from "../pictures/types";
import { randomUUID } from "../uuid";
import { setCameraOpen } from "./cameraState";
import { copyToCache } from "./copyToCache";
import { createSharedFile } from "./createSharedFile";
import { saveLostPhotos, saveToGallery } from "./galleryPhotos";
import { mailText } from "./mailText";
import { send } from "./send";
import type { Files, MediaKind, PickerResponse } from "./types";
import { viewedFile } from "./viewedFile";

const mediaTypes: Record<MediaKind, MediaType[]> = {
	photo: ["images"],
	video: ["videos"],
	mixed: ["images", "videos"],
};

/** The picker often leaves out name and size. */
const toLocalFile = (asset: ImagePickerAsset): LocalFile => ({
	uri: asset.uri,
	fileName: asset.fileName ?? undefined,
	type: asset.mimeType ?? (asset.type === "video" ? "video/mp4" : "image/jpeg"),
	fileSize: asset.fileSize ?? new File(asset.uri).size ?? undefined,
	width: asset.width,
	height: asset.height,
});

async function runPicker(launch: () => Promise<ImagePickerResult>): Promise<PickerResponse> {
	try {
		const { canceled, assets } = await launch();
		return canceled ? { didCancel: true } : { assets: assets.map(toLocalFile) };
	} catch (error) {
		const { code, message } = error as Partial<Error & { code: string }>;
		return { errorCode: code ?? "others", errorMessage: message };
	}
}

const APP_FOLDER = /^.*\/Application\/[^/]+\//;

/** An iPhone moves the app's folder with each update of the app: corrects a stored address. */
function toCurrentAppFolder(uri: string): string {
	const [currentFolder] = APP_FOLDER.exec(Paths.cache.uri) ?? [];
	return currentFolder ? uri.replace(APP_FOLDER, () => currentFolder) : uri;
}

/** Android's `Intent.FLAG_GRANT_READ_URI_PERMISSION`. */
const GRANT_READ_PERMISSION = 1;

/** Other apps on Android can only read a file by its content address. */
const openOnAndroid = (uri: string, type?: string) =>
	startActivityAsync("android.intent.action.VIEW", {
		data: new File(uri).contentUri,
		type,
		flags: GRANT_READ_PERMISSION,
	}).catch((error) => {
		// A second press while the other app is opening.
		if (error.code !== "E_ACTIVITY_ALREADY_STARTED") throw error;
	});

export const files: Files = {
	async takeWithCamera(kind) {
		await saveLostPhotos().catch(() => undefined);
		setCameraOpen(true);
		const response = await runPicker(() => launchCameraAsync({ mediaTypes: mediaTypes[kind] }));
		setCameraOpen(false);
		for (const { uri } of response.assets ?? []) await saveToGallery(uri).catch(() => undefined);
		return response;
	},
	async chooseMedia(kind, limit) {
		await saveLostPhotos().catch(() => undefined);
		return runPicker(() =>
			launchImageLibraryAsync({
				mediaTypes: mediaTypes[kind],
				allowsMultipleSelection: limit > 1,
				selectionLimit: limit,
				orderedSelection: true,
				// Many videos of iPhones are only in the cloud.
				shouldDownloadFromNetwork: true,
			}),
		);
	},
	async chooseDocuments({ multiple, onWait }) {
		const isAndroid = Platform.OS === "android";
		const { assets } = await getDocumentAsync({
			multiple,
			type: isAndroid ? ["application/*", "audio/*", "text/*"] : "*/*",
			copyToCacheDirectory: !isAndroid,
		});
		if (!assets) return [];
		const documents = isAndroid ? await copyToCache(assets, onWait) : assets;
		return documents.map(({ uri, name, mimeType, size }) => ({
			uri,
			fileName: name,
			type: mimeType ?? "application/octet-stream",
			// Some sources on Android don't give a size.
			fileSize: size ?? new File(uri).size ?? undefined,
		}));
	},
	async md5({ uri }) {
		const hexadecimal = await new File(uri).digest("MD5");
		const bytes = hexadecimal.match(/../g) ?? [];
		return btoa(String.fromCharCode(...bytes.map((byte) => Number.parseInt(byte, 16))));
	},
	async find(uri) {
		// A lost file may have been replaced by the service's copy. `File` throws for a web address.
		if (/^https?:/.test(uri)) return undefined;
		const currentUri = toCurrentAppFolder(uri);
		return new File(currentUri).exists ? { uri: currentUri } : undefined;
	},
	send,
	async view(uri, type) {
		if (Platform.OS === "android") await openOnAndroid(uri, type);
		// On iPhones the share sheet shows no preview, so the app shows the file itself.
		else viewedFile.show({ uri, type });
	},
	async share(uri, type, mayOpen) {
		const isRemote = uri.startsWith("http");
		const extension = type.split("/")[1];
		const localFile = isRemote
			? await File.downloadFileAsync(uri, createSharedFile(`${randomUUID()}.${extension}`))
			: new File(uri);
		if (mayOpen()) await shareAsync(localFile.uri, { mimeType: type });
	},
	mailText,
};

export type { FileToSend, MediaKind, PickerResponse } from "./types";
export { type ViewedFile, viewedFile } from "./viewedFile";
