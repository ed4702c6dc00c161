import { lazy, memo, Suspense } from "react";
import { StyleSheet, View } from "react-native";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { Picture } from "@/components/Picture";
import { buildThemedStyles, useFreeSpace } from "@/tessaline";
import { DotsAndShade } from "./DotsAndShade";
import { drawNeighbourhood, GRID } from "./neighbourhood";
import { useShouldShowFilm } from "./useShouldShowFilm";

const Film = lazy(async () => ({ default: (await import("./Film")).Film }));

const [GRID_WIDTH, GRID_HEIGHT] = GRID;
const neighbourhood = drawNeighbourhood();

/** The landing's background: houses whose lawns are mown. Renders after the texts and buttons. */
export const LandingVideo = memo(function LandingVideo() {
	const styles = useStyles();
	return (
		<View style={styles.background} pointerEvents="none">
			<AfterFirstFrame>{() => <NeighbourhoodWithFilm />}</AfterFirstFrame>
			<View style={styles.blueLayer} />
			<AfterFirstFrame>{() => <DotsAndShade />}</AfterFirstFrame>
		</View>
	);
});

/** A drawing that covers the screen, and above it the film of the same drawing, once it is loaded. */
function NeighbourhoodWithFilm() {
	const { width, height } = useFreeSpace();
	const shouldShowFilm = useShouldShowFilm();
	const scale = Math.max(width / GRID_WIDTH, height / GRID_HEIGHT, 1);
	return (
		<>
			<Picture
				shapes={neighbourhood}
				grid={GRID}
				width={GRID_WIDTH * scale}
				height={GRID_HEIGHT * scale}
			/>
			{shouldShowFilm ? (
				// Without the film, the drawing stays.
				<ErrorBoundary onRetry={() => undefined} fallback={null}>
					<Suspense fallback={null}>
						<Film />
					</Suspense>
				</ErrorBoundary>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	background: {
		...(StyleSheet.absoluteFill as object),
		overflow: "hidden",
		backgroundColor: "#061430",
	},
	blueLayer: {
		...(StyleSheet.absoluteFill as object),
		backgroundColor: tokens["color-blue"],
		opacity: 0.7,
	},
}));
