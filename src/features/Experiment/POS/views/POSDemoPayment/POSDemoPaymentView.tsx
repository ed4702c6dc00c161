import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NavigationHeader } from "@/components/NavigationHeader";
import { TapToPayAnimation } from "@/components/TapToPayAnimation";
import { POS_DEMO_PAYMENT_SUCCESS_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles, tokens, useFreeSpace } from "@/tessaline";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { messages } from "./messages";

/** Of the animation in the screen. */
const MAX_HEIGHT_SHARE = 0.6;

/** Shows how a client would pay now. */
export function POSDemoPaymentView() {
	const styles = useStyles();
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	const { width, height } = useFreeSpace();
	const { bottom } = useSafeAreaInsets();
	useEffect(() => trackPosEvent(PosEvent.ViewedDemoMockPayment), []);
	const animationSize = Math.min(width - 2 * tokens["space-base"], MAX_HEIGHT_SHARE * height);
	return (
		<View testID="pos-demo-payment-view" style={styles.screen}>
			<NavigationHeader showBriskoAiIcon={false} />
			<View style={styles.animation}>
				<TapToPayAnimation size={animationSize} accessibilityLabel={formatMessage(messages.film)} />
			</View>
			<View style={[styles.bar, { paddingBottom: bottom + tokens["space-base"] }]}>
				<Button
					type="secondary"
					label={formatMessage(messages.finishDemo)}
					onPress={() => navigation.dispatch(StackActions.replace(POS_DEMO_PAYMENT_SUCCESS_ROUTE))}
				/>
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	animation: { flex: 1, alignItems: "center", justifyContent: "center" },
	bar: { paddingHorizontal: tokens["space-base"] },
}));
