import { useFreeSpace } from "@/tessaline";

/** In px, at the normal text size. */
const MIN_WIDTH_FOR_LINE_BREAKS = 380;

/** The texts' own line breaks suit most phones. On a narrow one, or in large type, they would leave single words. */
export function useLineBreaks(): (text: string) => string {
	const { width, fontScale } = useFreeSpace();
	const widthAtNormalTextSize = width / (fontScale || 1);
	const hasSpaceForLineBreaks = widthAtNormalTextSize >= MIN_WIDTH_FOR_LINE_BREAKS;
	return (text) => (hasSpaceForLineBreaks ? text : text.replaceAll("\n", " "));
}
