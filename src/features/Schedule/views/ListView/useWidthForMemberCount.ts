import { useFreeSpace } from "@/tessaline";

const getWidthShare = (memberCount: number) =>
	memberCount === 1 ? 1 : memberCount > 2 ? 0.4 : 0.5;

/** The width of a member's column; beside the hours, columns share the rest of the window. */
export function useWidthForMemberCount(
	memberCount: number,
	reservedWidth = 0,
): { columnWidth: number } {
	const { width } = useFreeSpace();
	return { columnWidth: (width - reservedWidth) * getWidthShare(memberCount) };
}
