import { type PropsWithChildren, useEffect } from "react";
import { appLinks } from "@/platform/links";
import { recordError } from "@/utils/logging";
import { followLink } from "../routes";

/** Receives the app's own links: the one that started it, and those that arrive while it runs. */
export function DeepLinkProvider({ children }: PropsWithChildren) {
	useEffect(() => {
		let hasNewerLink = false;
		const stopListening = appLinks.listen((link) => {
			hasNewerLink = true;
			followLink(link);
		});
		appLinks
			.launchLink()
			.then((link) => {
				if (link && !hasNewerLink) followLink(link);
			})
			.catch(recordError);
		return stopListening;
	}, []);
	return children;
}
