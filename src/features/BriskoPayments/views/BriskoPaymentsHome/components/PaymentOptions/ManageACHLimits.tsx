import { useIntl } from "react-intl";
import { View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useUserContext } from "@/providers/User";
import { Button, buildThemedStyles, Heading, showToast, Text } from "@/tessaline";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { ACHLimitsChangeRequest } from "./ACHLimitsChangeRequest";
import { messages } from "./messages";
import {
	useAchLimitsChangeRequest,
	useBriskoPaymentsLimitsChangeRequestCreate,
} from "./useAchLimitsChangeRequest";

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
	const tell = (message: string) => showToast({ message, bottomTabsVisible: true });
	const change = usePaymentsAccountChange((hasFailed) => {
		if (hasFailed) tell(formatMessage(messages.requestLimitIncreaseSubmitError));
	});
	const [ask, isAsking] = useOneAtATime(() =>
		change(async () => {
			await createAchPaymentsLimitsRequest();
			tell(formatMessage(messages.requestLimitIncreaseSubmitSuccess));
		}),
	);
	const mayAsk = Boolean(isAdmin && canRequestAchLimitIncrease);
	return (
		<View style={styles.part}>
			<Heading level="heading">{formatMessage(messages.sectionHeading)}</Heading>
			{achLimitsChangeRequest ? (
				<ACHLimitsChangeRequest changeRequest={achLimitsChangeRequest} />
			) : (
				<Text>
					{formatMessage(
						mayAsk
							? messages.manageAchLimitsDescriptionAllowed
							: messages.manageAchLimitsDescriptionNotAllowed,
					)}
				</Text>
			)}
			{mayAsk && !achLimitsChangeRequest ? (
				<Button
					size="small"
					fullWidth={false}
					label={formatMessage(messages.requestLimitIncreaseButton)}
					// While loading, there may already be a request.
					loading={isAsking || loading}
					onPress={() => void ask()}
				/>
			) : null}
			{isAsking ? <UnconfirmedRequestNotice /> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	part: { gap: tokens["space-base"], paddingVertical: tokens["space-base"] },
}));
