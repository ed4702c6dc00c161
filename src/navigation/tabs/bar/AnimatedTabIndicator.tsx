import { memo } from "react";
import { Slide } from "@/components/Slide";
import { buildThemedStyles, tokens } from "@/tessaline";

const WIDTH = 48;

interface Props {
	/** -1 if no tab is open; the mark then waits to the left of the bar. */
	currentTabIndex: number;
	tabWidth: number;
}

/** The mark above the open tab. */
export const AnimatedTabIndicator = memo(function AnimatedTabIndicator({
	currentTabIndex,
	tabWidth,
}: Props) {
	const styles = useStyles();
	if (tabWidth < 1) return null;
	const x = tabWidth * (currentTabIndex + 1) - tabWidth / 2 - WIDTH / 2;
	return <Slide x={x} duration={tokens["timing-slow"]} style={styles.indicator} />;
});

const useStyles = buildThemedStyles((tokens) => ({
	indicator: {
		position: "absolute",
		top: 0,
		left: 0,
		width: WIDTH,
		height: 4,
		borderBottomLeftRadius: tokens["radius-small"],
		borderBottomRightRadius: tokens["radius-small"],
		backgroundColor: tokens["color-heading"],
	},
}));
