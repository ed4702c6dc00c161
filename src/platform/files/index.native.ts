import { type DocumentPickerAsset, getDocumentAsync } from "expo-document-picker";
import { Directory, File, Paths } from "expo-file-system";
import {
	getPendingResultAsync,
	type ImagePickerAsset,
	type ImagePickerResult,
	launchCameraAsync,
	launchImageLibraryAsync,
	type MediaType,
} from "expo-image-picker";
import { startActivityAsync } from "expo-intent-launcher";
import { Asset, requestPermissionsAsync } from "expo-media-library";
import { shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import type { LocalFile } from "../pictures/types";
import { randomUUID } from "../uuid";
import { isCameraOpen, setCameraOpen } from "./cameraState";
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

/** Saves a copy to the phone's gallery, if the user allows that. The upload doesn't depend on it. */
async function saveToGallery(uri: string): Promise<void> {
	const onlyAdd = true;
	if ((await requestPermissionsAsync(onlyAdd)).granted) await Asset.create(uri);
}

/**
 * If Android ended the app while the camera was open, the picker only returns the photo after the next start:
 * this saves it.
 */
async function saveLostPhotos(): Promise<void> {
	if (!isCameraOpen()) return;
	setCameraOpen(false);
	const lostResult = await getPendingResultAsync();
	if (!lostResult || !("assets" in lostResult)) return;
	for (const { uri } of lostResult.assets ?? []) await saveToGallery(uri);
}

const APP_FOLDER = /^.*\/Application\/[^/]+\//;

/** An iPhone moves the app's folder with each update of the app: corrects a stored address. */
const toCurrentAppFolder = (uri: string): string =>
	uri.replace(APP_FOLDER, (before) => APP_FOLDER.exec(Paths.cache.uri)?.[0] ?? before);

/** Shared files have a folder of their own, which is emptied later. */
function createSharedFile(name: string): File {
	const folder = new Directory(Paths.cache, "Shared");
	folder.create({ intermediates: true, idempotent: true });
	return new File(folder, name);
}

/** Other apps on Android can only read a file by its content address. */
const openOnAndroid = (uri: string, type?: string) =>
	startActivityAsync("android.intent.action.VIEW", {
		data: new File(uri).contentUri,
		type,
		flags: 1,
	}).catch((error) => {
		// A second press while the other app is opening.
		if (error.code !== "E_ACTIVITY_ALREADY_STARTED") throw error;
	});

/** After how many milliseconds the screen should say that it is loading. */
const WAIT_NOTICE_MS = 1000;

/**
 * Copies the picked files into the cache. Android's picker could do that, but would freeze the screen until
 * the last one is copied.
 */
async function copyToCache(
	documents: readonly DocumentPickerAsset[],
	onWait: () => void,
): Promise<DocumentPickerAsset[]> {
	const folder = new Directory(Paths.cache, "DocumentPicker");
	folder.create({ intermediates: true, idempotent: true });
	const timer = setTimeout(onWait, WAIT_NOTICE_MS);
	try {
		const copies: DocumentPickerAsset[] = [];
		for (const document of documents) {
			const [extension = ""] = /\.\w+$/.exec(document.name) ?? [];
			const copy = new File(folder, `${randomUUID()}${extension}`);
			await new File(document.uri).copy(copy);
			copies.push({ ...document, uri: copy.uri });
		}
		return copies;
	} finally {
		clearTimeout(timer);
	}
}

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
		const picked = isAndroid && assets ? await copyToCache(assets, onWait) : (assets ?? []);
		return picked.map(({ uri, name, mimeType, size }) => ({
			uri,
			fileName: name,
			type: mimeType ?? "application/octet-stream",
			// Some sources on Android don't give a size.
			fileSize: size ?? new File(uri).size ?? undefined,
		}));
	},
	async md5({ uri }) {
		const bytes = (await new File(uri).digest("MD5")).match(/../g) ?? [];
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
	async mailText({ to, subject, name, text }) {
		const file = createSharedFile(name);
		file.create({ overwrite: true });
		await file.write(text);
		// Android reports success before the mail app has read the file.
		setTimeout(() => file.exists && file.delete(), 600_000);
		const type = "text/plain";
		const mail = { url: file.uri, type, email: to, subject, failOnCancel: false };
		const { default: Share, Social } = await import("react-native-share");
		// On Android any app that the user picks gets the address.
		if (Platform.OS === "android") return void (await Share.open(mail));
		await Share.shareSingle({ ...mail, social: Social.Email, message: "" }).catch(() =>
			shareAsync(file.uri, { mimeType: type }),
		);
	},
};

export type { FileToSend, MediaKind, PickerResponse } from "./types";
export { type ViewedFile, viewedFile } from "./viewedFile";
