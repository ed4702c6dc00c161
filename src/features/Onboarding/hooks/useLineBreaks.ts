import { useFreeSpace } from "@/tessaline";

const ROOMY = 380;

/** The texts' own line breaks suit most phones. On a narrow one, or in large type, they would leave single words. */
export function useLineBreaks(): (text: string) => string {
	const { width, fontScale } = useFreeSpace();
	const isRoomy = width / (fontScale || 1) >= ROOMY;
	return (text) => (isRoomy ? text : text.replaceAll("\n", " "));
}
