import { Picture } from "@/components/Picture";

interface Props {
	/** One path on a grid of 24 × 24. */
	path: string;
	size?: number;
	accessibilityLabel?: string;
}

const GroupIcon = ({ path, size = 24, accessibilityLabel }: Props) => (
	<Picture
		shapes={[{ path, line: { color: "greyBlue", width: 2 } }]}
		grid={[24, 24]}
		width={size}
		height={size}
		accessibilityLabel={accessibilityLabel}
	/>
);

/** A broom. */
export const CleaningIcon = () => (
	<GroupIcon path="M20 4l-7.500 7.500M9.500 8.500l6 6c1 3-1 5.500-3.500 6.500L3 12c1-2.500 3.500-4.500 6.500-3.500zM7.500 16.500l2-2M5.200 14.200l1.800-1.800" />
);
/** A tree. */
export const GreenIndustryIcon = () => (
	<GroupIcon path="M12 22V11M12 16l3.500-3M12 14l-2.500-2.500M8 18a5 5 0 0 1-2.800-9.100A7 7 0 0 1 18.800 8.900 5 5 0 0 1 16 18z" />
);
/** A laptop. */
export const HiTechIcon = () => (
	<GroupIcon path="M5 16V7a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v9M2.500 19.500h19L19 16H5z" />
);
/** A hammer. */
export const TradeIcon = () => (
	<GroupIcon path="M14.500 11.500l-8.400 8.400a1.500 1.500 0 0 1-2.100-2.100l8.400-8.400M9 5.500c3-2.500 6.500-2 8.500 0l4 4-3.500 3.500-4-4c-1.500-1.500-3-2.500-5-3.500z" />
);
export const MoreIcon = () => (
	<GroupIcon
		path="M5 12h.010M12 12h.010M19 12h.010"
		size={20}
		accessibilityLabel="More Industries"
	/>
);
