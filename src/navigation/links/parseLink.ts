import { DEEP_LINK_PREFIX } from "../routes";

interface ParsedLink {
	/** The part between "brisko://" and the first "?". */
	route: string;
	params: Partial<Record<string, string>>;
}

function decodeText(text: string): string {
	try {
		return decodeURIComponent(text);
	} catch {
		return text;
	}
}

/** Parses pieces such as "t=a%20b". The last piece with a name counts. */
export const extractParams = (pieces: readonly string[] = []): ParsedLink["params"] =>
	Object.fromEntries(
		pieces.flatMap((piece) => {
			const [key, value] = piece.split("=");
			return key && value !== undefined ? [[key, decodeText(value)]] : [];
		}),
	);

export function getRouteAndParams(link: string): ParsedLink {
	const [route = "", query] = link.slice(DEEP_LINK_PREFIX.length).split("?");
	return { route, params: extractParams(query?.split("&")) };
}
