import Autolinker from "autolinker";
import type { LinkKinds, LinkMatch } from "./links";

/** Nobody writes that much to be read. Strangers may send a hundred thousand addresses, which end the app. */
const LONGEST = 20_000;

/** Every address in a text, in order. In a file of its own, as the library loads with the first text. */
export function findLinks(text: string, kinds: LinkKinds): LinkMatch[] {
	if (text.length > LONGEST) return [];
	return Autolinker.parse(text, { ...kinds, mention: false, hashtag: false }).map((match) => {
		const common = { text: match.getMatchedText(), offset: match.getOffset() };
		switch (match.type) {
			case "email":
				return { ...common, kind: "email", address: match.getEmail() };
			case "phone":
				// The library's number is bare digits, which reach nobody abroad.
				return { ...common, kind: "phone", address: match.getAnchorHref().slice("tel:".length) };
			default:
				return { ...common, kind: "url", address: match.getAnchorHref() };
		}
	});
}
