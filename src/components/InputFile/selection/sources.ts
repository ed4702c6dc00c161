import { Platform } from "react-native";
import type { MediaKind } from "@/platform/files";
import { FileSource } from "@/providers/FileUpload";
import type { IconName } from "@/tessaline";
import { messages } from "../messages";

export type MediaType = "images" | "videos" | "documents";
export type SelectionStyle = "singleSelect" | "multiSelect" | "incrementSelect";

/** Since this version, the phone's camera no longer takes videos for other apps. */
const IS_ANDROID_33_OR_GREATER = Platform.OS === "android" && Number(Platform.Version) >= 33;

interface MenuAction {
	title: (typeof messages)[keyof typeof messages];
	icon: IconName;
	value: FileSource;
}

function getLibraryTitle(hasImages: boolean, hasVideos: boolean): MenuAction["title"] {
	if (hasImages && hasVideos) return messages.chooseFromLibrary;
	return hasImages ? messages.chooseImages : messages.chooseVideos;
}

export function getMediaSelectionMenuActions(allowed: readonly MediaType[]): MenuAction[] {
	const hasImages = allowed.includes("images");
	const hasVideos = allowed.includes("videos");
	const actions: (MenuAction | false)[] = [
		hasImages && { title: messages.takePhoto, icon: "camera", value: FileSource.camera },
		hasVideos &&
			!IS_ANDROID_33_OR_GREATER && {
				title: messages.takeVideo,
				icon: "video",
				value: FileSource.video,
			},
		(hasImages || hasVideos) && {
			title: getLibraryTitle(hasImages, hasVideos),
			icon: "image",
			value: FileSource.gallery,
		},
		allowed.includes("documents") && {
			title: messages.browseFiles,
			icon: "file",
			value: FileSource.document,
		},
	];
	return actions.filter((action) => action !== false);
}

export function getGalleryMediaType(allowed: readonly MediaType[]): MediaKind {
	if (!allowed.includes("videos")) return "photo";
	return allowed.includes("images") ? "mixed" : "video";
}
