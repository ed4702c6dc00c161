import { useIntl } from "react-intl";
import { View } from "react-native";
import { Button, type ButtonProps, buildThemedStyles, Glimmer, tokens } from "@/tessaline";
import { messages } from "./messages";
import type { SelectionStyle } from "./selection/sources";

export interface AttachButtonProps
	extends Pick<ButtonProps, "accessibilityLabel" | "accessibilityHint" | "icon" | "fullHeight"> {
	type?: SelectionStyle;
	buttonType?: ButtonProps["type"];
	/** If several files are allowed, the button is a tile among them. */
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
	isSelecting,
	onPress,
}: AttachButtonProps & { isSelecting: boolean; onPress: () => void }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isSingle = type === "singleSelect";
	const isTile = !isSingle && multiFileStyle;
	return (
		<>
			{isSingle && isSelecting ? null : (
				<View style={isTile && styles.tile}>
					<Button
						type={buttonType}
						icon={icon}
						fullHeight={fullHeight}
						accessibilityLabel={accessibilityLabel ?? formatMessage(messages.defaultLabel)}
						accessibilityHint={accessibilityHint ?? formatMessage(messages.defaultHint)}
						onPress={onPress}
					/>
				</View>
			)}
			{isSelecting && (isSingle || isTile) ? (
				<View style={isTile && styles.tile}>
					<Glimmer shape="square" width={tokens["space-extravagant"]} />
				</View>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((theme) => ({
	tile: {
		width: theme["space-extravagant"],
		height: theme["space-extravagant"],
		marginRight: theme["space-small"],
		marginBottom: theme["space-small"],
	},
}));
