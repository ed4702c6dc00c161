import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { Platform, type ViewInstance } from "react-native";
import { alerts } from "@/platform/alerts";
import { files } from "@/platform/files";
import { recordError } from "@/utils/logging";
import { getMimeTypeFromUrl } from "./fileKind";
import { messages } from "./messages";

interface ShareOptions {
	/** The viewer's outermost element. */
	viewerRef: RefObject<ViewInstance | null>;
	setIsViewerHidden: (isHidden: boolean) => void;
	/** Runs an action on the visible picture. */
	withPicture: (action: (url: string) => Promise<unknown>) => Promise<void>;
}

/** Returns a function that opens the phone's share sheet for the visible picture. */
export function useShareImage({ viewerRef, setIsViewerHidden, withPicture }: ShareOptions) {
	const { formatMessage } = useIntl();
	return async (): Promise<void> => {
		/** On a slow line the user may have closed the viewer before the picture is there. */
		const isViewerOpen = () => viewerRef.current !== null;
		const beforeSheetOpens = () => {
			setIsViewerHidden(isViewerOpen() && Platform.OS === "ios");
			return isViewerOpen();
		};
		try {
			await withPicture((url) => files.share(url, getMimeTypeFromUrl(url), beforeSheetOpens));
		} catch (error) {
			recordError(error);
			if (isViewerOpen()) alerts.alert(formatMessage(messages.shareFailed));
		} finally {
			setIsViewerHidden(false);
		}
	};
}
