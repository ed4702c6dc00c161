import { lazy, memo, Suspense, useEffect, useState } from "react";
import { AccessibilityInfo, StyleSheet, View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { circle, Picture } from "@/components/Picture";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import { GRID, neighbourhood } from "./neighbourhood";

const Film = lazy(async () => ({ default: (await import("./Film")).Film }));

const DOTS = 18;
/** Loads after the buttons: a busy start needs the connection for itself. */
const PATIENCE = 1500;

const SHADE = 480;
/** Darker towards the middle, behind the texts. */
const shade = Array.from({ length: 8 }, (_, ring) => ({
	path: circle(SHADE / 2, SHADE / 2, 240 - ring * 23),
	fill: "#122B5718" as const,
}));

/** With reduced motion, the film is neither loaded nor shown. */
function useIsFilmWanted(): boolean {
	const [isWanted, setIsWanted] = useState(false);
	useEffect(() => {
		const timer = setTimeout(
			() =>
				AccessibilityInfo.isReduceMotionEnabled().then(
					(isStill) => setIsWanted(!isStill),
					() => undefined,
				),
			PATIENCE,
		);
		return () => clearTimeout(timer);
	}, []);
	return isWanted;
}

/** The drawing covers the screen, even one that is taller or wider than the grid. */
function Streets() {
	const { width, height } = useFreeSpace();
	const isFilmWanted = useIsFilmWanted();
	const scale = Math.max(width / GRID[0], height / GRID[1], 1);
	return (
		<>
			<Picture
				shapes={neighbourhood}
				grid={GRID}
				width={GRID[0] * scale}
				height={GRID[1] * scale}
			/>
			{isFilmWanted ? (
				<ErrorBoundary onRetry={() => undefined} fallback={null}>
					<Suspense fallback={null}>
						<Film />
					</Suspense>
				</ErrorBoundary>
			) : null}
		</>
	);
}

function Veil() {
	const styles = useStyles();
	const { width, height } = useFreeSpace();
	const columns = Math.ceil(width / DOTS);
	const rows = Math.ceil(height / DOTS);
	const dots = Array.from({ length: columns * rows }, (_, at) =>
		circle((at % columns) * DOTS + DOTS / 2, Math.floor(at / columns) * DOTS + DOTS / 2, 1.25),
	).join("");
	return (
		<>
			<View style={styles.shade}>
				<Picture shapes={shade} grid={[SHADE, SHADE]} width={SHADE} height={SHADE} />
			</View>
			<View style={StyleSheet.absoluteFill}>
				<Picture
					shapes={[{ path: dots, fill: "#FFFFFF55" }]}
					grid={[width, height]}
					width={width}
					height={height}
				/>
			</View>
		</>
	);
}

/** The landing's background: the places where the day's work waits. Renders after the texts and buttons. */
export const LandingVideo = memo(function LandingVideo() {
	const styles = useStyles();
	return (
		<View style={styles.ground} pointerEvents="none">
			<AfterFirstFrame>{() => <Streets />}</AfterFirstFrame>
			<View style={styles.dawn} />
			<AfterFirstFrame>{() => <Veil />}</AfterFirstFrame>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	ground: {
		...(StyleSheet.absoluteFill as object),
		overflow: "hidden",
		backgroundColor: "#061430",
	},
	shade: {
		...(StyleSheet.absoluteFill as object),
		alignItems: "center",
		justifyContent: "center",
	},
	dawn: {
		...(StyleSheet.absoluteFill as object),
		backgroundColor: tokens["color-blue"],
		opacity: 0.7,
	},
}));
