import { useIntl } from "react-intl";
import { View } from "react-native";
import { LoadAndError } from "@/components/LoadAndError";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { ActivityIndicator, buildThemedStyles } from "@/tessaline";
import { formattedAddress, toPresentableDate } from "@/utils/format";
import { useWatchJob } from "../../formState";
import { CollapsableMessageTemplate } from "./CollapsableMessageTemplate";
import { onboardingMessages as messages } from "./messages";
import { useVisitReminderTemplates } from "./useVisitReminderTemplates";
import { VisitReminderDisplay } from "./VisitReminderDisplay";
import { getDefaultReminderSchedule, populateTemplates } from "./visitReminder";

interface ClientMessagesProps {
	startTime: Date;
	/** The text that the client reads. */
	arrivalWindow: string;
}

/** A preview of the messages that the client gets before the visit. */
export function ClientMessages({ startTime, arrivalWindow }: ClientMessagesProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { timeZoneName } = useAccountDateInfo();
	const [client, property] = useWatchJob({ name: ["selectedClient", "selectedProperty"] });
	const { loading, error, refetch, emailTemplate, smsTemplate, variables, schedules } =
		useVisitReminderTemplates();
	if (loading) return <ActivityIndicator />;
	// After an error the defaults aren't shown, since the business may have changed its reminders.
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
	const enabledSchedules = schedules.length
		? schedules.filter(({ enabled }) => enabled)
		: getDefaultReminderSchedule(Boolean(smsTemplate));
	return (
		<View style={styles.content}>
			{enabledSchedules.length > 0 ? <VisitReminderDisplay schedules={enabledSchedules} /> : null}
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
