import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Switch, Text } from "@/tessaline";
import type { useAiReceptionist } from "../../../../hooks/useAiReceptionist";
import { messages } from "./messages";

interface AiReceptionistToggleWrapperProps {
	/** The service's value. */
	initialValue: boolean;
	handleValueChange: ReturnType<typeof useAiReceptionist>["toggleAiReceptionist"];
}

/** Turns the receptionist on or off for one conversation. The switch moves at once, and back if saving fails. */
export function AiReceptionistToggleWrapper({
	initialValue,
	handleValueChange,
}: AiReceptionistToggleWrapperProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const [isOn, setIsOn] = useState(initialValue);
	// The cached value may be outdated, and other users change it too.
	useEffect(() => setIsOn(initialValue), [initialValue]);

	const change = async (value: boolean) => {
		setIsOn(value);
		await handleValueChange(value).catch(() => setIsOn(!value));
	};
	const text = formatMessage(
		messages[isOn ? "receptionistToggleEnabled" : "receptionistToggleDisabled"],
	);
	return (
		<View testID="aiReceptionistToggle" style={styles.row}>
			<View style={styles.text}>
				<Text level="textSupporting" variation="subdued" allowFontScaling={false}>
					{text}
				</Text>
			</View>
			<View>
				<Switch value={isOn} onValueChange={change} accessibilityLabel={text} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-surface--background--subtle"],
	},
	text: { flex: 1 },
}));
