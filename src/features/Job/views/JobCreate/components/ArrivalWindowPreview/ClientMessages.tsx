import { useIntl } from "react-intl";
import { View } from "react-native";
import { LoadAndError } from "@/components/LoadAndError";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { ActivityIndicator, buildThemedStyles } from "@/tessaline";
import { formattedAddress, toPresentableDate } from "@/utils/format";
import { useWatchJob } from "../../formState";
import { onboardingMessages as messages } from "./messages";
import { useVisitReminderTemplates } from "./useVisitReminderTemplates";
import { CollapsableMessageTemplate, VisitReminderDisplay } from "./VisitReminderDisplay";
import { getDefaultReminderSchedule, populateTemplates } from "./visitReminder";

interface ClientMessagesProps {
	startTime: Date;
	/** As the client reads it. */
	arrivalWindow: string;
}

/** What this job's client will hear before the visit. */
export function ClientMessages({ startTime, arrivalWindow }: ClientMessagesProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { timeZoneName } = useAccountDateInfo();
	const [client, property] = useWatchJob({ name: ["selectedClient", "selectedProperty"] });
	const { loading, error, refetch, emailTemplate, smsTemplate, variables, schedules } =
		useVisitReminderTemplates();
	if (loading) return <ActivityIndicator />;
	// Nobody is told of reminders that the business may have changed.
	if (error) return <LoadAndError error={error} onRetry={refetch} />;
	const { emailMessage, smsMessage } = populateTemplates({
		startDate: toPresentableDate(timeZoneName)(startTime),
		arrivalWindow,
		clientName: client?.name,
		visitLocation: property?.address ? formattedAddress(property.address) : undefined,
		defaultEmailTemplate: emailTemplate?.message.current,
		defaultSmsTemplate: smsTemplate?.message.current,
		variables,
	});
	return (
		<View style={styles.content}>
			<VisitReminderDisplay
				schedules={schedules.length ? schedules : getDefaultReminderSchedule(Boolean(smsTemplate))}
			/>
			{emailMessage ? (
				<CollapsableMessageTemplate
					headerText={formatMessage(messages.emailHeader)}
					content={emailMessage}
					defaultOpen
				/>
			) : null}
			{smsMessage ? (
				<CollapsableMessageTemplate
					headerText={formatMessage(messages.smsHeader)}
					content={smsMessage}
					defaultOpen={false}
				/>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-base"], paddingHorizontal: tokens["space-base"] },
}));
