import { useIntl } from "react-intl";
import { View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useUserContext } from "@/providers/User";
import { Button, buildThemedStyles, Heading, showToast, Text } from "@/tessaline";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { ACHLimitsChangeRequest } from "./ACHLimitsChangeRequest";
import { messages } from "./messages";
import { useAchLimitsChangeRequest } from "./useAchLimitsChangeRequest";
import { useBriskoPaymentsLimitsChangeRequestCreate } from "./useBriskoPaymentsLimitsChangeRequestCreate";

/** Requests higher limits once, and then shows the status of the request. */
export function ManageACHLimits({
	canRequestAchLimitIncrease,
}: {
	canRequestAchLimitIncrease: boolean | undefined;
}) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const isAdmin = useUserContext().user.admin;
	const { achLimitsChangeRequest, loading } = useAchLimitsChangeRequest();
	const { createAchPaymentsLimitsRequest } = useBriskoPaymentsLimitsChangeRequestCreate();
	const showMessage = (message: string) => showToast({ message, bottomTabsVisible: true });
	const runAccountChange = usePaymentsAccountChange((error) => {
		if (error) showMessage(formatMessage(messages.requestLimitIncreaseSubmitError));
	});
	const [requestIncrease, isRequesting] = useOneAtATime(() =>
		runAccountChange(async () => {
			await createAchPaymentsLimitsRequest();
			showMessage(formatMessage(messages.requestLimitIncreaseSubmitSuccess));
		}),
	);
	const mayRequestIncrease = Boolean(isAdmin && canRequestAchLimitIncrease);
	return (
		<View style={styles.section}>
			<Heading level="heading">{formatMessage(messages.sectionHeading)}</Heading>
			{achLimitsChangeRequest ? (
				<ACHLimitsChangeRequest changeRequest={achLimitsChangeRequest} />
			) : (
				<Text>
					{formatMessage(
						mayRequestIncrease
							? messages.manageAchLimitsDescriptionAllowed
							: messages.manageAchLimitsDescriptionNotAllowed,
					)}
				</Text>
			)}
			{mayRequestIncrease && !achLimitsChangeRequest ? (
				<Button
					size="small"
					fullWidth={false}
					label={formatMessage(messages.requestLimitIncreaseButton)}
					// While loading, there may already be a request.
					loading={isRequesting || loading}
					onPress={() => void requestIncrease()}
				/>
			) : null}
			{isRequesting ? <UnconfirmedRequestNotice /> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	section: { gap: tokens["space-base"], paddingVertical: tokens["space-base"] },
}));
