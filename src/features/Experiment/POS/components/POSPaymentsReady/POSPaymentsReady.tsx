import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { NavigationHeader } from "@/components/NavigationHeader";
import { CallToActionName, useCallToAction } from "@/hooks/useCallToAction";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { Button, Content, Heading } from "@/tessaline";
import { goBackToPOSHome } from "../../utils/goBackToPOSHome";
import { POSPicture } from "../POSPicture";
import { paymentsReady } from "../POSPicture/pictures";
import { messages } from "./messages";

/** Shows once, when both steps are done. */
export function POSPaymentsReady() {
	const { formatMessage } = useIntl();
	const { convert, trackCTAClicked } = useCallToAction(CallToActionName.POS_PAYMENTS_READY_CTA);
	useFocusEffect(useCallback(() => convert(), [convert]));
	useHardwareBackButton(goBackToPOSHome);
	return (
		<BottomBarLayout
			barElement={
				<Button
					label={formatMessage(messages.gotItButton)}
					onPress={() => {
						trackCTAClicked();
						goBackToPOSHome();
					}}
				/>
			}
		>
			<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
			<ScrollView alwaysBounceVertical={false}>
				<Content>
					<POSPicture shapes={paymentsReady} testID="pos-payments-ready-image" />
					<Heading level="title" align="center">
						{formatMessage(messages.title)}
					</Heading>
				</Content>
			</ScrollView>
		</BottomBarLayout>
	);
}
