import { ActivityIndicator as PlatformIndicator } from "react-native";
import { useTessalineI18n } from "../i18n";
import { type ColorName, getColor, useTessalineTheme } from "../theme";
import type { ActivityIndicatorProps } from "./types";

const isRaw = (color: string) => /^(#|rgb)/.test(color);

export function ActivityIndicator({ color = "greyBlue", ...rest }: ActivityIndicatorProps) {
	const { tokens } = useTessalineTheme();
	const { t } = useTessalineI18n();
	return (
		<PlatformIndicator
			testID="ActivityIndicator"
			accessibilityLabel={t("loading")}
			{...rest}
			color={isRaw(color) ? color : getColor(tokens, color as ColorName)}
		/>
	);
}
