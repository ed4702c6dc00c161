import { Platform } from "react-native";
import Share from "react-native-share";
import type { Sharing } from "./types";

export const sharing: Sharing = {
	async shareText({ title, previewTitle, text }) {
		const item = { type: "text", content: text } as const;
		await Share.open({
			failOnCancel: false,
			...(Platform.OS === "ios"
				? {
						activityItemSources: [
							{
								placeholderItem: item,
								item: { default: item },
								subject: { default: title },
								linkMetadata: { title: previewTitle },
							},
						],
					}
				: { title, subject: title, message: text }),
		});
	},
};
