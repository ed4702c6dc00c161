import { useRef } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { LoadAndError } from "@/components/LoadAndError";
import { DataProcessingPolicyOverlay, useSetUpContext } from "@/features/BriskoPayments/forScreens";
import { commonMessages } from "@/intl";
import {
	Banner,
	Button,
	Content,
	type ContentOverlayHandle,
	Heading,
	Link,
	Text,
} from "@/tessaline";
import { HomeReturnHeader } from "../HomeReturnHeader";
import { POSPicture } from "../POSPicture";
import { stripeOnboarding } from "../POSPicture/pictures";
import { messages } from "./messages";
import { usePOSStripeOnboarding } from "./usePOSStripeOnboarding";

/** The first step towards real payments: who the seller is. */
export function POSStripeOnboarding() {
	const { formatMessage } = useIntl();
	const { loading, dataConsentAccepted, hostedOnboardingCompleted } = useSetUpContext();
	const { handleSubmit, isLoading, error } = usePOSStripeOnboarding();
	const policyOverlayRef = useRef<ContentOverlayHandle>(null);
	if (loading || hostedOnboardingCompleted)
		return (
			<>
				<HomeReturnHeader />
				<LoadAndError loading />
			</>
		);
	return (
		<>
			<HomeReturnHeader />
			<BottomBarLayout
				barElement={
					<Button
						label={formatMessage(messages.connectToStripeButton)}
						loading={isLoading}
						onPress={handleSubmit}
					/>
				}
			>
				{error ? <Banner type="error" text={formatMessage(commonMessages.defaultError)} /> : null}
				<ScrollView alwaysBounceVertical={false}>
					<Content>
						<POSPicture shapes={stripeOnboarding} testID="pos-stripe-onboarding-image" />
						<Heading level="heading">{formatMessage(messages.step1Title)}</Heading>
						<Heading level="title">{formatMessage(messages.connectToStripeTitle)}</Heading>
						<Text>{formatMessage(messages.connectToStripeDescription)}</Text>
						{dataConsentAccepted ? null : (
							<Text>
								{formatMessage(messages.consentText)}
								<Link onPress={() => policyOverlayRef.current?.open()}>
									{formatMessage(messages.dataProcessingPolicyOverlayLink)}
								</Link>
								.
							</Text>
						)}
					</Content>
				</ScrollView>
			</BottomBarLayout>
			<DataProcessingPolicyOverlay
				overlayRef={policyOverlayRef}
				isDraggable={false}
				textAfterLink="."
			/>
		</>
	);
}
