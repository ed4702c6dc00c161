import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { Banner, Button, Content, Heading, Text } from "@/tessaline";
import { HomeReturnHeader } from "../HomeReturnHeader";
import { POSPicture } from "../POSPicture";
import { plaidOnboarding } from "../POSPicture/pictures";
import { messages } from "./messages";
import { usePOSPlaidOnboarding } from "./usePOSPlaidOnboarding";

/** The second step towards real payments: where the money goes. */
export function POSPlaidOnboarding() {
	const { formatMessage } = useIntl();
	const { handleSubmit, isLoading, error } = usePOSPlaidOnboarding();
	return (
		<>
			<HomeReturnHeader />
			<BottomBarLayout
				barElement={
					<Button
						label={formatMessage(messages.continueButton)}
						loading={isLoading}
						onPress={handleSubmit}
					/>
				}
			>
				{error ? (
					<View testID="pos-plaid-onboarding-error-banner">
						<Banner type="error" text={error} />
					</View>
				) : null}
				<ScrollView alwaysBounceVertical={false}>
					<Content>
						<POSPicture shapes={plaidOnboarding} testID="pos-plaid-onboarding-image" />
						<Heading level="heading">{formatMessage(messages.stepTitle)}</Heading>
						<Heading level="title">{formatMessage(messages.connectToPlaidTitle)}</Heading>
						<Text>{formatMessage(messages.connectToPlaidDescription)}</Text>
					</Content>
				</ScrollView>
			</BottomBarLayout>
		</>
	);
}
