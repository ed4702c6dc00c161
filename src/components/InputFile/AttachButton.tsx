import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, type ButtonProps, buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";
import type { SelectionStyle } from "./selection/sources";

export interface AttachButtonProps
	extends Pick<ButtonProps, "accessibilityLabel" | "accessibilityHint" | "icon" | "fullHeight"> {
	type?: SelectionStyle;
	buttonType?: ButtonProps["type"];
	/** Where several files may be picked: a tile among those of the files. */
	multiFileStyle?: boolean;
}

export function AttachButton({
	type = "singleSelect",
	buttonType = "secondary",
	multiFileStyle = true,
	icon = "image",
	accessibilityLabel,
	accessibilityHint,
	fullHeight,
	onPress,
}: AttachButtonProps & { onPress: () => void }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={type !== "singleSelect" && multiFileStyle && styles.tile}>
			<Button
				type={buttonType}
				icon={icon}
				fullHeight={fullHeight}
				accessibilityLabel={accessibilityLabel ?? formatMessage(messages.defaultLabel)}
				accessibilityHint={accessibilityHint ?? formatMessage(messages.defaultHint)}
				onPress={onPress}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	tile: {
		width: tokens["space-extravagant"],
		height: tokens["space-extravagant"],
		marginRight: tokens["space-small"],
		marginBottom: tokens["space-small"],
	},
}));
