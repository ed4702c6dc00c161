import { useFreeSpace } from "@/tessaline";

const share = (members: number) => (members === 1 ? 1 : members > 2 ? 0.4 : 0.5);

/** How wide a member's column is; beside the hours the rest of the window is shared. */
export function useWidthForMemberCount(members: number, taken = 0): { columnWidth: number } {
	const { width } = useFreeSpace();
	return { columnWidth: (width - taken) * share(members) };
}
