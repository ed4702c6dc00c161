import { ActivityIndicator as PlatformIndicator } from "react-native";
import { useTessalineI18n } from "../i18n";
import { type ColorName, getColor, useTessalineTheme } from "../theme";
import type { ActivityIndicatorProps } from "./types";

const isRawColor = (color: string) => /^(#|rgb)/.test(color);

export function ActivityIndicator({
	color = "greyBlue",
	...indicatorProps
}: ActivityIndicatorProps) {
	const { tokens } = useTessalineTheme();
	const { t } = useTessalineI18n();
	return (
		<PlatformIndicator
			testID="ActivityIndicator"
			accessibilityLabel={t("loading")}
			{...indicatorProps}
			color={isRawColor(color) ? color : getColor(tokens, color as ColorName)}
		/>
	);
}
