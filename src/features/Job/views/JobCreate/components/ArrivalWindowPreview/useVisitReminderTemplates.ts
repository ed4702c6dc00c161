import { useQuery } from "@apollo/client/react";
import { VISIT_REMINDER_TEMPLATES } from "./documents";

/** The texts and times of the clients' reminders. They are refetched each time. */
export function useVisitReminderTemplates() {
	const { data, error, loading, refetch } = useQuery(VISIT_REMINDER_TEMPLATES, {
		fetchPolicy: "network-only",
	});
	const templates = data?.clientNotification?.templates.nodes ?? [];
	const emailTemplate = templates.find((one) => one.__typename === "MessageTemplateEmail");
	const smsTemplate = templates.find((one) => one.__typename === "MessageTemplateSMS");
	return {
		error,
		loading,
		refetch,
		emailTemplate,
		smsTemplate,
		variables: emailTemplate?.variables.nodes.flatMap(({ variables }) => variables.nodes) ?? [],
		schedules: data?.clientNotification?.schedules.nodes ?? [],
	};
}
