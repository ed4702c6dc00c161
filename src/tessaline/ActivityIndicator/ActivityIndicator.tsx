import { ActivityIndicator as PlatformIndicator } from "react-native";
import { type ColorName, getColor, useTessalineTheme } from "../theme";
import type { ActivityIndicatorProps } from "./types";

const isRaw = (color: string) => /^(#|rgb)/.test(color);

export function ActivityIndicator({ color = "greyBlue", ...rest }: ActivityIndicatorProps) {
	const { tokens } = useTessalineTheme();
	return (
		<PlatformIndicator
			testID="ActivityIndicator"
			{...rest}
			color={isRaw(color) ? color : getColor(tokens, color as ColorName)}
		/>
	);
}
