import { type PropsWithChildren, useEffect } from "react";
import { appLinks } from "@/platform/links";
import { recordError } from "@/utils/logging";
import { followLink } from "../routes";

/** Receives the app's own links: the one that started it, and those that arrive while it runs. */
export function DeepLinkProvider({ children }: PropsWithChildren) {
	useEffect(() => {
		let hasNewer = false;
		const stop = appLinks.listen((link) => {
			hasNewer = true;
			followLink(link);
		});
		appLinks
			.launchLink()
			.then((link) => link && !hasNewer && followLink(link))
			.catch(recordError);
		return stop;
	}, []);
	return children;
}
