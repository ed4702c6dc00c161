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
	// The cached value may be outdated, and other users change the service's, too.
	useEffect(() => setIsOn(initialValue), [initialValue]);

	async function changeValue(value: boolean): Promise<void> {
		setIsOn(value);
		try {
			await handleValueChange(value);
		} catch {
			setIsOn(!value);
		}
	}
	const label = formatMessage(
		isOn ? messages.receptionistToggleEnabled : messages.receptionistToggleDisabled,
	);
	return (
		<View testID="aiReceptionistToggle" style={styles.row}>
			<View style={styles.label}>
				<Text level="textSupporting" variation="subdued" allowFontScaling={false}>
					{label}
				</Text>
			</View>
			<View>
				<Switch value={isOn} onValueChange={changeValue} accessibilityLabel={label} />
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
	label: { flex: 1 },
}));
