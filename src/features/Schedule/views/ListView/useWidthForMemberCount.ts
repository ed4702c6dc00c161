import { useFreeSpace } from "@/tessaline";

const share = (members: number) => (members === 1 ? 1 : members > 2 ? 0.4 : 0.5);

/** The width of a member's column; beside the hours, columns share the rest of the window. */
export function useWidthForMemberCount(members: number, taken = 0): { columnWidth: number } {
	const { width } = useFreeSpace();
	return { columnWidth: (width - taken) * share(members) };
}
