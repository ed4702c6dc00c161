import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { Animated, Platform } from "react-native";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

const ROTATION_MS = 200;

/** A plus that turns into a cross while the user types. */
export function FocusButton({ isFocused, onPress }: { isFocused: boolean; onPress: () => void }) {
	const { formatMessage } = useIntl();
	const [rotation] = useState(() => new Animated.Value(0));
	useEffect(() => {
		Animated.timing(rotation, {
			toValue: isFocused ? 1 : 0,
			duration: ROTATION_MS,
			useNativeDriver: Platform.OS !== "web",
		}).start();
	}, [isFocused, rotation]);
	const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "45deg"] });
	return (
		<Animated.View style={{ transform: [{ rotate }] }}>
			<IconButton
				name="plus2"
				color="interactive"
				accessibilityLabel={formatMessage(messages.addRecipient)}
				onPress={onPress}
			/>
		</Animated.View>
	);
}
