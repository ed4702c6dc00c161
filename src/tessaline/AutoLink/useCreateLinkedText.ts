import { useEffect, useMemo, useState } from "react";
import { type LinkKinds, splitAtLinks } from "./links";

type FindLinks = typeof import("./findLinks")["findLinks"];
let loadedFindLinks: FindLinks | undefined;

/** Undefined until the library that finds links has loaded. */
function useFindLinks(isNeeded: boolean): FindLinks | undefined {
	const [findLinks, setFindLinks] = useState(() => loadedFindLinks);
	useEffect(() => {
		if (findLinks || !isNeeded) return;
		let isMounted = true;
		import("./findLinks").then(
			(module) => {
				loadedFindLinks = module.findLinks;
				if (isMounted) setFindLinks(() => loadedFindLinks);
			},
			// Offline, the text is shown without links.
			() => undefined,
		);
		return () => {
			isMounted = false;
		};
	}, [findLinks, isNeeded]);
	return findLinks;
}

export function useCreateLinkedText({
	text = "",
	email = true,
	phone = true,
	urls = true,
}: Partial<LinkKinds> & { text?: string }) {
	const findLinks = useFindLinks(text !== "");
	return useMemo(
		() => splitAtLinks(text, findLinks?.(text, { email, phone, urls }) ?? []),
		[text, findLinks, email, phone, urls],
	);
}
