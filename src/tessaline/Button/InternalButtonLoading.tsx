import { memo } from "react";
import { PixelRatio } from "react-native";
import { MovingStripes } from "../platform/MovingStripes";
import { useTessalineTheme } from "../theme";
import { darkPattern, lightPattern, PATTERN_SIDE } from "./patterns";
import type { ButtonType, ButtonVariation } from "./types";

const tileWidth = PixelRatio.roundToNearestPixel(PATTERN_SIDE / PixelRatio.get());

export const InternalButtonLoading = memo(function InternalButtonLoading({
	variation,
	type,
}: {
	variation: ButtonVariation;
	type: ButtonType;
}) {
	const { theme } = useTessalineTheme();
	const hasColoredBackground = type === "primary" && variation !== "cancel";
	return (
		<MovingStripes
			testID="loadingImage"
			tile={hasColoredBackground || theme === "dark" ? lightPattern : darkPattern}
			width={tileWidth}
		/>
	);
});
