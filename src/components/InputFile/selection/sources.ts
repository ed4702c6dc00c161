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

export function getMediaSelectionMenuActions(allowed: readonly MediaType[]): MenuAction[] {
	const images = allowed.includes("images");
	const videos = allowed.includes("videos");
	const library = images && videos ? messages.chooseFromLibrary : messages.chooseVideos;
	const actions: (MenuAction | false)[] = [
		images && { title: messages.takePhoto, icon: "camera", value: FileSource.camera },
		videos &&
			!IS_ANDROID_33_OR_GREATER && {
				title: messages.takeVideo,
				icon: "video",
				value: FileSource.video,
			},
		(images || videos) && {
			title: images && !videos ? messages.chooseImages : library,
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
