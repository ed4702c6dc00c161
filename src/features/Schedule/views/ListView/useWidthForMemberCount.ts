import { useFreeSpace } from "@/tessaline";

/** Of more than two columns, a part of the next one shows that the row scrolls. */
function getWidthShare(memberCount: number): number {
	if (memberCount === 1) return 1;
	return memberCount > 2 ? 0.4 : 0.5;
}

/** The width of a member's column; beside the hours, columns share the rest of the window. */
export function useWidthForMemberCount(
	memberCount: number,
	reservedWidth = 0,
): { columnWidth: number } {
	const { width } = useFreeSpace();
	return { columnWidth: (width - reservedWidth) * getWidthShare(memberCount) };
}
