import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import {
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	POS_PAYMENTS_SET_UP_STACK_ROUTE,
} from "@/navigation/routes";
import { Button, Content, Heading, Text } from "@/tessaline";
import { POSPicture } from "../../components/POSPicture";
import { demoComplete } from "../../components/POSPicture/pictures";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { messages } from "./messages";

const ignoreBackButton = () => undefined;

/** The end of the demo, which leads on to real payments. */
export function POSDemoPaymentSuccessView() {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	useHardwareBackButton(ignoreBackButton);
	useEffect(() => trackPosEvent(PosEvent.ViewedDemoPaymentSuccess), []);
	const startSetup = () =>
		navigation.dispatch(
			StackActions.replace(POS_PAYMENTS_SET_UP_STACK_ROUTE, {
				screen: BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
			}),
		);
	return (
		<BottomBarLayout
			barElement={<Button label={formatMessage(messages.connectToStripe)} onPress={startSetup} />}
		>
			<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
			<ScrollView alwaysBounceVertical={false}>
				<Content>
					<POSPicture shapes={demoComplete} testID="pos-demo-payment-success-image" />
					<Heading level="title">{formatMessage(messages.demoComplete)}</Heading>
					<Text>{formatMessage(messages.whatFollows)}</Text>
				</Content>
			</ScrollView>
		</BottomBarLayout>
	);
}
