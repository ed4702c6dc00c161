import { useIntl } from "react-intl";
import { pressBack } from "@/navigation/routes";
import {
	buildThemedStyles,
	Icon,
	PressableRow,
	type PressableRowProps,
	useTessalineTheme,
} from "@/tessaline";
import { messages } from "./messages";

interface BackButtonProps extends Omit<PressableRowProps, "onPress" | "children"> {
	/** A raw colour; white by default. */
	color?: string;
	onBack?: () => void;
}

/** A back button, for a header or on a picture. */
export function BackButton({ color, onBack, ...pressableProps }: BackButtonProps) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const tint = color ?? tokens["color-white"];
	return (
		<PressableRow
			accessibilityLabel={formatMessage(messages.back)}
			{...pressableProps}
			style={styles.button}
			onPress={() => pressBack(onBack)}
		>
			<Icon name="arrowLeft" customColor={tint} />
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	button: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		minWidth: tokens["space-largest"],
		height: tokens["space-largest"],
	},
}));
