import { useIntl } from "react-intl";
import { useUserContext } from "@/providers/User";
import { Button } from "@/tessaline";
import { MessageCard, ScheduleGlimmer } from "./MessageCard";
import { messages } from "./messages";

export function NoVisits() {
	const { formatMessage } = useIntl();
	return (
		<MessageCard
			testID="noVisitsScheduledCard"
			text={formatMessage(messages.noVisitsScheduledText)}
		/>
	);
}

interface Props {
	isLoaded: boolean;
	hasFailed: boolean;
	canViewSchedule: boolean;
	onRetry: () => Promise<unknown>;
}

/** Shown while there are no cards, with the reason. */
export function CardReplacement({ isLoaded, hasFailed, canViewSchedule, onRetry }: Props) {
	const { formatMessage } = useIntl();
	const { user } = useUserContext();
	const isUserLoaded = user.id !== undefined;
	// Right after sign-in, the rights aren't known yet.
	if (!isUserLoaded) return <ScheduleGlimmer />;
	if (!canViewSchedule)
		return <MessageCard text={formatMessage(messages.permissionErrorMessage)} />;
	if (hasFailed)
		return (
			<MessageCard text={formatMessage(messages.couldNotLoad)}>
				<Button
					label={formatMessage(messages.tryAgain)}
					size="small"
					type="tertiary"
					fullWidth={false}
					// The card itself reports a failure.
					onPress={() => {
						onRetry().catch(() => undefined);
					}}
				/>
			</MessageCard>
		);
	return isLoaded ? <NoVisits /> : <ScheduleGlimmer />;
}
