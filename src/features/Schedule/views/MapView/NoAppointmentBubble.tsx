import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { Animated, Easing, Platform, Pressable, View } from "react-native";
import {
	buildThemedStyles,
	EASE_CUBIC_IN_OUT,
	Typography,
	type TypographyProps,
	useTessalineTheme,
} from "@/tessaline";
import { useSelectedScheduleView } from "../../hooks/useSelectedScheduleView";
import { messages as scheduleMessages } from "../../messages";
import { messages } from "./messages";

interface NoAppointmentBubbleProps {
	loading: boolean;
	numberOfLocationItems: number;
	hasAppointmentWithoutLocation: boolean;
}

/** Shown over a map without pins; leads to the list if none of the day's work has a location. */
export function NoAppointmentBubble({
	loading,
	numberOfLocationItems,
	hasAppointmentWithoutLocation,
}: NoAppointmentBubbleProps) {
	const { formatMessage } = useIntl();
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const [, { list }] = useSelectedScheduleView();
	const [appearance] = useState(() => new Animated.Value(0));

	useEffect(() => {
		Animated.timing(appearance, {
			toValue: 1,
			duration: tokens["timing-quick"],
			easing: Easing.bezier(...EASE_CUBIC_IN_OUT),
			useNativeDriver: Platform.OS !== "web",
		}).start();
	}, [appearance, tokens]);

	if (loading || numberOfLocationItems > 0) return null;
	const translateY = appearance.interpolate({
		inputRange: [0, 1],
		outputRange: [0, tokens["space-base"]],
	});
	return (
		<Animated.View
			testID="no-appointment-bubble"
			style={[styles.container, { opacity: appearance, transform: [{ translateY }] }]}
		>
			<Pressable
				testID="switch-to-list"
				accessibilityRole={hasAppointmentWithoutLocation ? "button" : undefined}
				disabled={!hasAppointmentWithoutLocation}
				onPress={list}
				style={({ pressed }) => [styles.bubble, pressed && styles.pressed]}
			>
				<View style={styles.words}>
					{hasAppointmentWithoutLocation ? (
						<>
							<BubbleText color="base">{formatMessage(messages.noAppointmentsMessage)}</BubbleText>
							<BubbleText color="interactive">
								{formatMessage(messages.goToListViewMessage)}
							</BubbleText>
						</>
					) : (
						<BubbleText color="base">
							{formatMessage(scheduleMessages.emptyScheduleTitle)}
						</BubbleText>
					)}
				</View>
			</Pressable>
		</Animated.View>
	);
}

const BubbleText = (props: Pick<TypographyProps, "color" | "children">) => (
	<Typography size="small" align="center" allowFontScaling={false} selectable={false} {...props} />
);

const useStyles = buildThemedStyles((tokens) => ({
	container: { position: "absolute", top: 0, left: 0, right: 0, alignItems: "center" },
	bubble: { borderRadius: tokens["space-large"], backgroundColor: tokens["color-surface"] },
	pressed: { backgroundColor: tokens["color-inactive--surface"] },
	words: {
		alignItems: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
}));
